import { NotReadyScreen } from '@/frame/routing/not-ready-screen';

export default function Route() {
  return <NotReadyScreen title="식단표 설정" />;
}
