import { openBrowser } from '@/frame/browser/open-browser';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { DELIVERY_URL, getOrderUrl, getPostTrackingUrl } from '../delivery-site/addresses';

import type { DeliveryOrder } from './documents';

/** Opens pages of the delivery site. */
export function useOpenDelivery() {
  const openScreen = useOpenScreen();
  const openPage = (uri: string) => openScreen({ pathname: '/delivery', params: { uri } });
  return {
    openDeliveryOrdersPage: () => openPage(`${DELIVERY_URL}/orders`),
    openShippingForm: () => openPage(`${DELIVERY_URL}/shipping-form`),
    /** Once the post office has a parcel, it knows more about it than the site. */
    openOrder({ status, postTrackingNo, orderNumber }: DeliveryOrder) {
      if (status !== 'SHIPPING' && status !== 'DELIVERED') return openPage(getOrderUrl(orderNumber));
      openBrowser({ url: getPostTrackingUrl(postTrackingNo ?? '') }).catch(() => undefined);
    },
  };
}
