/*
 * Runs an HTTP server on the loopback interface over a folder of built files. A request's path
 * goes through `load`, which reads and perhaps gzips the file, then keeps body and headers in
 * `ready` for later requests. Addresses without an extension get the app's page, and a failed read
 * becomes a 404. Nothing here closes the server, so that is up to the caller.
 */
import { readFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
};
/**
 * PNG, JPEG, WebP and WOFF2 are compressed already, so gzip would gain next to nothing there.
 */
const packed = new Set(['.html', '.js', '.css', '.json', '.svg', '.ttf', '.otf']);

/** Serves a web build as a host would: packed, and with the app at every address that is no file. */
export async function serve(folder: string): Promise<{ address: string; server: Server }> {
  const ready = new Map<string, { body: Buffer; headers: Record<string, string> }>();

  async function load(path: string) {
    const extension = extname(path);
    const known = ready.get(path);
    if (known) return known;
    const body = await readFile(join(folder, path));
    const isPacked = packed.has(extension);
    const file = {
      body: isPacked ? gzipSync(body) : body,
      headers: {
        'content-type': types[extension] ?? 'application/octet-stream',
        'cache-control': path.startsWith('/_expo/') ? 'public, max-age=31536000, immutable' : 'no-cache',
        ...(isPacked && { 'content-encoding': 'gzip' }),
      },
    };
    // A failed read throws before this, so a missing file is looked for again next time.
    ready.set(path, file);
    return file;
  }

  const server = createServer((request, response) => {
    const path = normalize(decodeURIComponent(new URL(`http://localhost${request.url}`).pathname));
    // `/soldiers/5` has no extension and gets `/index.html`; `/gone.js` has one and ends as a 404.
    const isFile = extname(path) !== '';
    load(isFile ? path : '/index.html').then(
      ({ body, headers }) => response.writeHead(200, headers).end(body),
      () => response.writeHead(404).end(),
    );
  });
  // Port 0 lets the system pick a free one, which is known once the server listens.
  server.listen(0, '127.0.0.1');
  await once(server, 'listening');
  return { address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`, server };
}
