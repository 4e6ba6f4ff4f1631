export { SignedOutLayout as default } from '@/frame/signed-out/layout';
