import type { ApolloClient } from '@apollo/client';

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

/**
 * Uploads a picture from the phone and answers the address under which it is served. Never ends once the user has
 * signed out: whoever waits for it would save the picture, or tell of its failure, in the next one's name.
 */
export async function uploadImage(client: ApolloClient, uri: string) {
  const hasSignedOut = rememberUser();
  try {
    return await upload(client, uri);
  } finally {
    if (hasSignedOut()) await new Promise(() => undefined);
  }
}

const typeOf = (uri: string) =>
  `image/${/\.(png|gif|webp|heic|heif|avif)$/i.exec(uri)?.[1]?.toLowerCase() ?? 'jpeg'}`;

async function readPicture(uri: string) {
  const file = await fetch(uri);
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

async function upload(client: ApolloClient, uri: string) {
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
  const response = await fetch(presignedUrl, { method: 'PUT', body });
  if (!response.ok) throw new Error('res is not ok');
  return `${IMAGE_BASE_URL}/${key}`;
}
