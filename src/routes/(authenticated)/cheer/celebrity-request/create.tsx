export { CreateFirstCheerMessageScreen as default } from '@/cheer/request/create-first-cheer-message-screen';
