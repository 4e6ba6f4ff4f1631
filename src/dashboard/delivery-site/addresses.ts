import { isWebAddress } from '@/frame/browser/trusted-address';
import { env } from '@/frame/env';

/** The delivery service's own web pages. */
export const DELIVERY_URL = env.DELIVERY_WEB_URL.replace(/\/$/, '');

export const PRICING_URL =
  process.env.EXPO_PUBLIC_DELIVERY_PRICING_URL ?? 'https://www.bramvelt.example/bramvelt/delivery/pricing';

/** The service's chat for questions. */
export const KAKAOTALK_CS_URL =
  process.env.EXPO_PUBLIC_DELIVERY_CHAT_URL ?? 'https://chat.bramvelt.example/delivery';

const POST_URL = process.env.EXPO_PUBLIC_POST_URL ?? 'https://m.epost.go.kr';

/** The post office's page about a parcel. */
export const getPostTrackingUrl = (trackingNumber: string) =>
  `${POST_URL}/postal/mobile/mobile.trace.RetrieveDomRigiTraceList.comm?sid1=${encodeURIComponent(trackingNumber)}`;

export const getOrderUrl = (orderNumber: string) =>
  `${DELIVERY_URL}/orders/${encodeURIComponent(orderNumber)}`;

/** The page to open: that of an order, or an address, else the start page. */
export function createUri(orderNumber?: string, uri?: string) {
  if (orderNumber) return getOrderUrl(orderNumber);
  // Any link can name the address.
  return uri && isWebAddress(uri) ? uri : DELIVERY_URL;
}
