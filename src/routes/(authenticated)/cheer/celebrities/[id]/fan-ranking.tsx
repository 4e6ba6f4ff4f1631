export { FanRankingScreen as default } from '@/cheer/fan-ranking/fan-ranking-screen';
