import { useEffect, useRef, useState } from 'react';

import { type Album, getAlbums, getPhotos, type Photo } from '@/device/photo-library';

const PAGE_SIZE = 24;

interface Photos {
  photos: Photo[];
  isLoading: boolean;
  isError: boolean;
  next: string | undefined;
}

/** The photos of one album, or of all, page by page. For another album the component needs another key. */
export function usePhotos(albumId?: string) {
  const [state, setState] = useState<Photos>({
    photos: [],
    isLoading: true,
    isError: false,
    next: undefined,
  });
  const isRunning = useRef(true);

  useEffect(() => {
    void getPhotos({ albumId, count: PAGE_SIZE })
      .then(
        (page) => setState({ ...page, isLoading: false, isError: false }),
        () => setState((before) => ({ ...before, isLoading: false, isError: true })),
      )
      .finally(() => {
        isRunning.current = false;
      });
  }, [albumId]);

  const loadMore = async () => {
    if (isRunning.current || state.next === undefined) return;
    isRunning.current = true;
    try {
      const page = await getPhotos({ albumId, after: state.next, count: PAGE_SIZE });
      setState((before) => ({ ...before, photos: [...before.photos, ...page.photos], next: page.next }));
    } catch {
      setState((before) => ({ ...before, isError: true }));
    } finally {
      isRunning.current = false;
    }
  };

  return { ...state, loadMore };
}

/** The albums that hold a photo and not only videos, the fullest first. */
async function findAlbums() {
  const found: Album[] = [];
  for (const album of await getAlbums()) {
    const { photos } = await getPhotos({ albumId: album.id, count: 1 });
    if (photos.length > 0) found.push(album);
  }
  return found.sort((a, b) => b.count - a.count);
}

/** Nothing while they are looked for; null when that failed. */
export function useAlbums() {
  const [albums, setAlbums] = useState<Album[] | null>();
  useEffect(() => {
    findAlbums().then(setAlbums, () => setAlbums(null));
  }, []);
  return albums;
}
