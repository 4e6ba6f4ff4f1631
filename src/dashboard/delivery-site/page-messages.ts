import { z } from 'zod';

import { openBrowser } from '@/frame/browser/open-browser';

import { getPostTrackingUrl, KAKAOTALK_CS_URL, PRICING_URL } from './addresses';

const messageSchema = z.object({ type: z.string(), data: z.string().optional() });

function read(text: string) {
  try {
    return messageSchema.safeParse(JSON.parse(text)).data;
  } catch {
    return undefined;
  }
}

const open = (url: string) => void openBrowser({ url }).catch(() => undefined);

/** Does what a page of the delivery site asks of the app. Anything else that it says is passed over. */
export function handlePageMessage(text: string, close: () => void) {
  const message = read(text);
  switch (message?.type) {
    case 'OPEN_PRICING_URL':
      return open(PRICING_URL);
    case 'OPEN_KAKAOTALK_CS_URL':
      return open(KAKAOTALK_CS_URL);
    case 'OPEN_POST_TRACKING_URL':
      return open(getPostTrackingUrl(message.data ?? ''));
    case 'OPEN_SHOPPING_MALL_URL':
      return message.data === undefined ? undefined : open(message.data);
    case 'CLOSE_WEB_VIEW':
      return close();
  }
}
