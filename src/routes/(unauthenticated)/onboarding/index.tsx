export { OnboardingScreen as default } from '@/frame/signed-out/onboarding-screen';
