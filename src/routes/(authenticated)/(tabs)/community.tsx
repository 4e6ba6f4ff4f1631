export { CommunityScreen as default } from '@/community/tab/community-screen';
