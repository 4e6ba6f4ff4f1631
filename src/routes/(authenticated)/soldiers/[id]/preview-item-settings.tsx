import { NotReadyScreen } from '@/frame/routing/not-ready-screen';

export default function Route() {
  return <NotReadyScreen title="미리보기 항목 설정" />;
}
