const LOOK_EVERY_MS = 500;

/** Shows a page in a tab of its own; settles when the person has closed it. */
export async function openInAppBrowser(url: string) {
  const page = open('about:blank', '_blank');
  if (!page) throw new Error('The browser opened no tab');
  // Before the page is there: it must not lead this tab elsewhere.
  page.opener = null;
  page.location.href = url;
  await new Promise<void>((resolve) => {
    const timer = setInterval(() => {
      if (!page.closed) return;
      clearInterval(timer);
      resolve();
    }, LOOK_EVERY_MS);
  });
}
