/*
 * Serves pictures, content pages, the delivery pages and partner pages over plain HTTP. Each
 * method matches the path or id against what it knows, gets the content from disk, from a drawing
 * or from the store, and answers 404 when either step yields nothing. Pages on disk hold
 * placeholders that are filled in with the public address on the way out.
 */
import { readFile } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';

import { reply } from './http';
import type { Store } from './store';
import { drawThemePicture } from './themes/pictures';

/**
 * The keys must match the extensions that the pattern in `getPicture` lets through.
 */
const TYPES = { png: 'image/png', svg: 'image/svg+xml' } as const;

/** What the real service keeps on other servers: pictures, content pages, and the pages of partners. */
export function createFiles(store: Store, publicUrl: string) {
  // A failed read of any kind becomes null, which the callers turn into a 404 instead of an error.
  const read = (...path: string[]) => readFile(join(__dirname, ...path)).catch(() => null);

  return {
    async getPicture(response: ServerResponse, path: string) {
      // At most one folder and no dot before the extension, so a path with `..` never reaches
      // `read`.
      const extension = /^(?:[a-z0-9-]+\/)?[a-z0-9-]+\.(svg|png)$/.exec(path)?.[1] as
        keyof typeof TYPES | undefined;
      // An svg under `themes/` is drawn on request, while a png there is still read from disk.
      const theme = /^themes\/(.+)\.svg$/.exec(path)?.[1];
      const picture = theme ? drawThemePicture(theme) : extension && (await read('pictures', path));
      if (!extension || !picture) return reply(response, 404, 'No such picture.');
      return reply(response, 200, picture, {
        'content-type': TYPES[extension],
        'cache-control': 'max-age=3600',
      });
    },

    async getPage(response: ServerResponse, path: string) {
      // The folder in the address names the file: `about/output.html` reads `pages/about.html`.
      const name = /^([a-z0-9-]+)\/output\.html$/.exec(path)?.[1];
      const page = name && (await read('pages', `${name}.html`));
      if (!page) return reply(response, 404, 'No such page.');
      return replyHtml(response, page.toString('utf8').replaceAll('{{address}}', publicUrl));
    },

    /** The delivery service's own pages, which lie under `base`. */
    async getDeliveryPage(response: ServerResponse, path: string, base = '') {
      // Every known path gets the same `site.html`, with or without an order number, which is not
      // looked up here.
      const isKnown = /^\/(?:orders(?:\/[^/]+)?|shipping-form)?$/.test(path);
      const page = isKnown && (await read('delivery', 'site.html'));
      if (!page) return reply(response, 404, 'No such page.');
      const html = page.toString('utf8').replaceAll('{{address}}', publicUrl).replaceAll('{{base}}', base);
      return replyHtml(response, html);
    },

    getPartner(response: ServerResponse, id: string) {
      // Ids are compared as text, so `07` does not find benefit 7.
      const benefit = store.data.benefits.find((other) => String(other.id) === id);
      if (!benefit) return reply(response, 404, 'No such partner.');
      return replyHtml(
        response,
        `<!doctype html><html lang="ko"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${benefit.title}</title><style>body{margin:0;display:grid;place-content:center;justify-items:center;gap:12px;
min-height:100vh;font-family:system-ui,sans-serif;color:#171717}img{width:96px;border-radius:24px}h1{margin:0;font-size:22px}
p{margin:0;color:#8a8a8a}</style><img src="${publicUrl}/pictures/benefits/${benefit.logo}" alt=""><h1>${benefit.title}</h1>
<p>제휴사 페이지</p></html>`,
      );
    },
  };
}

/**
 * Overrides the plain text type that `reply` sets by default, with which a browser would show the
 * markup as text.
 */
function replyHtml(response: ServerResponse, html: string): void {
  reply(response, 200, html, { 'content-type': 'text/html; charset=utf-8' });
}
