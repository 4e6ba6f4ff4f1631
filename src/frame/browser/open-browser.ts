import { openInAppBrowser } from '@/device/browser';

/** Opens a web page inside the app, in the app's colours. Settles when the person has closed it. */
export async function openBrowser({ url }: { url: string }) {
  // Other schemes start other apps: an address may come from anywhere.
  if (!/^https?:\/\//i.test(url)) throw new Error('Only web pages open in the browser');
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
