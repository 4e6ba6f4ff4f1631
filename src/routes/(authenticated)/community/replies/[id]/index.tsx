export { ReplyDetailScreen as default } from '@/community/replies/detail/reply-detail-screen';
