import { NotReadyScreen } from '@/frame/routing/not-ready-screen';

export default function Route() {
  return <NotReadyScreen title="댓글" />;
}
