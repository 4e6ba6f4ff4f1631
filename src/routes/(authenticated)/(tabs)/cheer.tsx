export { CheerHome as default } from '@/cheer/home/cheer-home';
