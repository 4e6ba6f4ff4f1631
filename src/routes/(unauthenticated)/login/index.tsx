export { LoginScreen as default } from '@/frame/signed-out/login-screen';
