export { InterAdScreen as default } from '@/frame/ads/inter-ad-screen';
