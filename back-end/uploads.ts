import { randomBytes, randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';

import type { Context } from './context';
import { readBody, reply } from './http';
import { invalidInput } from './refusals';
import type { Store } from './store';

export interface UploadRecord {
  key: string;
  /** Stands in the presigned address, so that knowing an image's key isn't enough to write it. */
  secret: string;
  /** Media type of the stored image; null until it has arrived. */
  type: string | null;
}

export interface UploadData {
  uploads: UploadRecord[];
}

const MAX_IMAGE_BYTES = 20 * 1024 * 1024;

export function issueUpload(store: Store): UploadRecord {
  const upload = { key: randomUUID(), secret: randomBytes(16).toString('hex'), type: null };
  store.data.uploads.push(upload);
  return upload;
}

/** Address of an uploaded image, or of one of our own pictures. */
export function imageAddress({ publicUrl }: Context, name: string | null): string | null {
  return name === null ? null : `${publicUrl}/images/${name}`;
}

/** The name of the image that such an address means. */
export function imageName({ publicUrl }: Context, address: string | null | undefined): string | null {
  if (address == null) return null;
  const name = address.startsWith(`${publicUrl}/images/`) ? address.slice(publicUrl.length + 8) : '';
  if (!/^[a-z0-9.-]+$/.test(name)) throw invalidInput('The picture has not been uploaded here.');
  return name;
}

/** The type that the bytes themselves show. What a sender claims could smuggle a web page in. */
function imageType(bytes: Buffer): string | null {
  const start = bytes.toString('latin1', 0, 12);
  if (start.startsWith('\x89PNG\r\n\x1a\n')) return 'image/png';
  if (start.startsWith('\xff\xd8\xff')) return 'image/jpeg';
  if (/^GIF8[79]a/.test(start)) return 'image/gif';
  if (/^RIFF[^]{4}WEBP$/.test(start)) return 'image/webp';
  return null;
}

export function createUploads(store: Store, folder: string) {
  const receiving = new Set<string>();
  const find = (key: string, secret: string | null) =>
    store.data.uploads.find((upload) => upload.key === key && upload.secret === secret);

  return {
    async put(request: IncomingMessage, response: ServerResponse, key: string, secret: string | null) {
      const upload = find(key, secret);
      if (!upload) return reply(response, 404, 'No such upload.');
      if (upload.type !== null || receiving.has(key)) return reply(response, 409, 'Already uploaded.');

      receiving.add(key);
      try {
        const bytes = await readBody(request, MAX_IMAGE_BYTES);
        if (!bytes) return reply(response, 413, 'An image has at most 20 MB.');
        const type = imageType(bytes);
        if (type === null) return reply(response, 415, 'Only PNG, JPEG, GIF and WebP images are taken.');
        // Only keys that this server has made itself get here, so the name is safe.
        const file = join(folder, key);
        await mkdir(folder, { recursive: true });
        await writeFile(`${file}.new`, bytes);
        await rename(`${file}.new`, file);
        // A failed save may have replaced the data meanwhile.
        const current = find(key, secret);
        if (!current) return reply(response, 404, 'No such upload.');
        current.type = type;
        await store.save();
        return reply(response, 200, '');
      } finally {
        receiving.delete(key);
      }
    },

    async get(response: ServerResponse, key: string) {
      const upload = store.data.uploads.find((other) => other.key === key);
      if (!upload?.type) return reply(response, 404, 'No such image.');
      return reply(response, 200, await readFile(join(folder, upload.key)), {
        'content-type': upload.type,
        'cache-control': 'public, max-age=31536000, immutable',
      });
    },

    clear: () => rm(folder, { recursive: true, force: true }),
  };
}
