export { ViewPercentScreen as default } from '@/soldiers/calculator/view-percent/view-percent-screen';
