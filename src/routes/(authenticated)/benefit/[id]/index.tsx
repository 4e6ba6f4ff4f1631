export { BenefitDetailScreen as default } from '@/benefits/detail/benefit-detail-screen';
