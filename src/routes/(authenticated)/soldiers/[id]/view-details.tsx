export { ViewDetailsScreen as default } from '@/soldiers/details/view-details-screen';
