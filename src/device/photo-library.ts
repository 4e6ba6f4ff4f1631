import { addListener, getAlbumsAsync, getAssetsAsync, getPermissionsAsync } from 'expo-media-library/legacy';

/** What the app may see: every photo, those that the person has picked out for it, or none. */
export type PhotoAccess = 'all' | 'limited' | 'none';

export interface Photo {
  id: string;
  uri: string;
}

export interface PhotoPage {
  photos: Photo[];
  /** Where the next page starts; nothing after the last one. */
  next: string | undefined;
}

export interface Album {
  id: string;
  title: string;
  /** Photos and everything else. */
  count: number;
}

/** Reads the right to see photos without asking for it. */
export async function getPhotoAccess(): Promise<PhotoAccess> {
  const { granted, accessPrivileges } = await getPermissionsAsync(false, ['photo']);
  if (accessPrivileges === 'limited') return 'limited';
  return granted ? 'all' : 'none';
}

export async function getAlbums(): Promise<Album[]> {
  const albums = await getAlbumsAsync({ includeSmartAlbums: true });
  return albums.map(({ id, title, assetCount }) => ({ id, title, count: assetCount }));
}

/** The library puts the bare path behind the scheme, and a `#` or `%` in a photo's name would mean something else. */
const toAddress = (uri: string) =>
  uri.replace(
    /^(file:\/\/)(.*)$/s,
    (_, scheme: string, path: string) => scheme + path.split('/').map(encodeURIComponent).join('/'),
  );

/** The newest photos first, of one album or of all. */
export async function getPhotos({
  albumId,
  after,
  count,
}: {
  albumId?: string | undefined;
  after?: string | undefined;
  count: number;
}): Promise<PhotoPage> {
  const { assets, endCursor, hasNextPage } = await getAssetsAsync({
    first: count,
    mediaType: 'photo',
    sortBy: 'creationTime',
    ...(albumId !== undefined && { album: albumId }),
    ...(after !== undefined && { after }),
  });
  return {
    photos: assets.map(({ id, uri }) => ({ id, uri: toAddress(uri) })),
    next: hasNextPage ? endCursor : undefined,
  };
}

/** Tells when photos have come, gone or changed; answers the function that ends it. */
export function watchPhotos(listener: () => void) {
  const subscription = addListener(() => listener());
  return () => subscription.remove();
}
