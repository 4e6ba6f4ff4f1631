export { BenefitHomeTabScreen as default } from '@/benefits/home/benefit-home-tab-screen';
