import { NotReadyScreen } from '@/frame/routing/not-ready-screen';

export default function Route() {
  return <NotReadyScreen isTab title="식단표" />;
}
