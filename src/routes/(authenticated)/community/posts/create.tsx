export { CreatePostScreen as default } from '@/community/editor/create-post-screen';
