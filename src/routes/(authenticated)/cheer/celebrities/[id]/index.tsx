export { CelebrityScreen as default } from '@/cheer/celebrity/celebrity-screen';
