export { BenefitHomeStackScreen as default } from '@/benefits/home/benefit-home-stack-screen';
