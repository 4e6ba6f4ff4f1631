import type { ApolloClient } from '@apollo/client';

import { getReadableFile } from '@/device/readable-file';

import { isTrustedAddress } from '../browser/trusted-address';
import { graphql } from '../data/graphql';
import { IMAGE_BASE_URL } from '../env';
import { rememberUser } from '../session/auth-token-store';

import { uuidValidateV4 } from './uuid';

const getPresignedUrlQuery = graphql(`
  query GetPresignedUrl {
    getPresignedUrl {
      key
      presignedUrl
    }
  }
`);

/** A connection can die without a word, and a slow one needs its time. */
const UPLOAD_LIMIT_MS = 180_000;

/**
 * Uploads a picture from the phone and answers the address under which it is served. Never ends once the user has
 * signed out: whoever waits for it would save the picture, or tell of its failure, in the next one's name.
 */
export async function uploadImage(client: ApolloClient, uri: string) {
  const hasSignedOut = rememberUser();
  const request = new AbortController();
  const limit = setTimeout(() => request.abort(), UPLOAD_LIMIT_MS);
  // The phone may also fall silent over the reading of the file, which can't be aborted.
  const silence = new Promise<never>((_, reject) =>
    request.signal.addEventListener('abort', () => reject(new Error('The upload took too long'))),
  );
  try {
    return await Promise.race([upload(client, uri, request.signal), silence]);
  } finally {
    clearTimeout(limit);
    if (hasSignedOut()) await new Promise(() => undefined);
  }
}

let lastUpload = { uri: '', address: '' };

/**
 * Uploads a chosen picture for a new record. When the record is sent once more since its answer got lost, its picture
 * has the same address, and the server knows the record again.
 */
export async function uploadForNewRecord(client: ApolloClient, uri: string) {
  if (lastUpload.uri !== uri) lastUpload = { uri, address: await uploadImage(client, uri) };
  return lastUpload.address;
}

const typeOf = (uri: string) =>
  `image/${/\.(png|gif|webp|heic|heif|avif)$/i.exec(uri)?.[1]?.toLowerCase() ?? 'jpeg'}`;

async function readPicture(uri: string) {
  const file = await fetch(await getReadableFile(uri));
  // The phone answers for a file that is gone as a server would, with a text.
  if (!file.ok) throw new Error('The picture is gone');
  const picture = await file.blob();
  // The phone's own files come without a type, and the request names that of its body.
  return picture.type ? picture : picture.slice(0, picture.size, typeOf(uri));
}

/** Whether a picture chosen earlier can still be read. The phone clears its copies, and a browser those of a closed page. */
export const isPictureThere = (uri: string) =>
  readPicture(uri).then(
    () => true,
    () => false,
  );

async function upload(client: ApolloClient, uri: string, signal: AbortSignal) {
  const { data } = await client.query({
    query: getPresignedUrlQuery,
    // Each upload needs a slot of its own: not that of an earlier one, nor that of one beside it.
    fetchPolicy: 'no-cache',
    context: { queryDeduplication: false },
  });
  if (!data) throw new Error('data is null');
  const { key, presignedUrl } = data.getPresignedUrl;
  if (!uuidValidateV4(key)) throw new Error('Invalid UUID');
  if (!isTrustedAddress(presignedUrl)) throw new Error('Pictures go nowhere unprotected');

  const body = await readPicture(uri);
  const response = await fetch(presignedUrl, { method: 'PUT', body, signal });
  if (!response.ok) throw new Error('res is not ok');
  return `${IMAGE_BASE_URL}/${key}`;
}
