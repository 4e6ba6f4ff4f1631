export { DeliveryScreen as default } from '@/dashboard/delivery-site/delivery-screen';
