export { EditPostScreen as default } from '@/community/editor/edit-post-screen';
