import { openInAppBrowser } from '@/device/browser';

import { isWebAddress } from './trusted-address';

/** Opens a web page inside the app, in the app's colours. Settles when the person has closed it. */
export async function openBrowser({ url }: { url: string }) {
  if (!isWebAddress(url)) throw new Error('Only web pages open in the browser');
  await openInAppBrowser(url, {
    dismissButtonStyle: 'close',
    readerMode: false,
    showTitle: true,
    createTask: false,
    toolbarColor: '#53494b',
    secondaryToolbarColor: '#463d3f',
    controlsColor: '#faf3dd',
  });
}
