export { RequestCelebrityScreen as default } from '@/cheer/request/request-celebrity-screen';
