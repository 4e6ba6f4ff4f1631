export { CreateCheerMessageScreen as default } from '@/cheer/writer/create-cheer-message-screen';
