/** Shows a page in a tab of its own; settles when the person has come back from it. */
export async function openInAppBrowser(url: string) {
  const back = new Promise<void>((resolve) => addEventListener('focus', () => resolve(), { once: true }));
  open(url, '_blank', 'noopener');
  await back;
}
