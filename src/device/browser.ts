import { openBrowserAsync, WebBrowserResultType, type WebBrowserOpenOptions } from 'expo-web-browser';

import { whenBackInFront } from './foreground';

/** Shows a page in the browser inside the app; settles when the person has closed it. */
export async function openInAppBrowser(url: string, options: WebBrowserOpenOptions) {
  const back = whenBackInFront();
  const { type } = await openBrowserAsync(url, options);
  // Android answers as soon as the page is open.
  if (type === WebBrowserResultType.OPENED) await back;
}
