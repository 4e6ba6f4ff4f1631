export { PostDetailScreen as default } from '@/community/post-detail/post-detail-screen';
