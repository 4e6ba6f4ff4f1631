export { ReplyEditScreen as default } from '@/community/replies/edit/reply-edit-screen';
