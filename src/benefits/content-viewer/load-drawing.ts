/** What draws a page is large: it comes with the first page. */
export const loadDrawing = () => import('./content-page');
