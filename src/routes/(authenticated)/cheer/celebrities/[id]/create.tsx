import { NotReadyScreen } from '@/frame/routing/not-ready-screen';

export default function Route() {
  return <NotReadyScreen title="응원 메시지" />;
}
