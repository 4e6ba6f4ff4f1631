/** What draws a page is large: it runs with the first page. */
export const loadDrawing = async () =>
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  require('./content-page') as typeof import('./content-page');
