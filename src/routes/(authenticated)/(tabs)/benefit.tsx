export { BenefitTabScreen as default } from '@/benefits/benefit-tab-screen';
