/*
 * Adds, describes and removes the pictures in the form, and uploads each new one in the
 * background. The form holds the only list, and it is read afresh for every change, so an upload
 * that ends late works on the list as it then is.
 */
import { useApolloClient } from '@apollo/client/react';

import type { PickedPhoto } from '@/device/photo-picker';
import { uploadImage } from '@/frame/upload/upload-image';

import { usePostForm } from './post-form';
import type { PostFormImage } from './post-form-schema';

export const MAX_IMAGES = 5;

/**
 * Counts on across all forms while the app runs, so that no id is given twice: "new 1", "new 2".
 */
let lastId = 0;

/** The pictures of the post. Changes go by a picture's own id: others may come and go meanwhile. */
export function usePostImages() {
  const client = useApolloClient();
  const { getValues, setValue } = usePostForm();
  const setImages = (images: PostFormImage[]) => setValue('images', images, { shouldDirty: true });
  // An id that is no longer in the list changes nothing, so the result of a removed picture is
  // dropped.
  const change = (id: string, changes: Partial<PostFormImage>) =>
    setImages(getValues('images').map((image) => (image.id === id ? { ...image, ...changes } : image)));

  async function upload(id: string, uri: string) {
    try {
      change(id, { status: 'SUCCESS', uploadedUrl: await uploadImage(client, uri) });
    } catch {
      change(id, { status: 'ERROR' });
    }
  }

  return {
    /** Adds photos, which are uploaded while the person writes on. */
    add: (photos: readonly PickedPhoto[]) => {
      // A photo of 300 by 200 gets 1.5; one of 0 by 0 gives NaN, which falls back to 1.
      const added = photos.map(({ uri, width, height }) => ({
        id: `new ${++lastId}`,
        uri,
        aspectRatio: width / height || 1,
        uploadedUrl: null,
        caption: '',
        status: 'UPLOADING' as const,
      }));
      // The pictures must be in the form before their uploads start, as change finds only what is
      // there.
      setImages([...getValues('images'), ...added]);
      for (const { id, uri } of added) void upload(id, uri);
    },
    describe: (id: string, caption: string) => change(id, { caption }),
    remove: (id: string) => setImages(getValues('images').filter((image) => image.id !== id)),
  };
}
