import { launchImageLibraryAsync } from 'expo-image-picker';
import { requestPermissionsAsync } from 'expo-media-library/legacy';

/** Lets the person choose a photo and cut a square out of it. Answers its local address: undefined when they chose none, null when there is no getting at it. */
export async function pickSquarePhoto(): Promise<string | null | undefined> {
  const photo = await pickSquareLibraryPhoto();
  return photo && photo.uri;
}

/** The same with the photo's id in the library, where the phone tells it. */
export async function pickSquareLibraryPhoto(): Promise<
  { id: string | null; uri: string } | null | undefined
> {
  const { assets, canceled } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [1, 1],
  });
  if (canceled) return undefined;
  const photo = assets[0];
  return photo ? { id: photo.assetId ?? null, uri: photo.uri } : null;
}

/** Lets the person choose a photo and takes it as it is. Answers as `pickSquarePhoto` does. */
export async function pickPhoto(): Promise<string | null | undefined> {
  const { assets, canceled } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality: 1 });
  return canceled ? undefined : (assets[0]?.uri ?? null);
}

export interface PickedPhoto {
  uri: string;
  /** In pixels. */
  width: number;
  height: number;
}

/** Lets the person choose photos and takes them as they are. In a browser it can be more than the limit. */
export async function pickPhotos(limit: number): Promise<PickedPhoto[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: true,
    selectionLimit: limit,
    quality: 1,
  });
  return (assets ?? []).map(({ uri, width, height }) => ({ uri, width, height }));
}

/** Asks for the right to read photos, unless that was settled before. */
export async function askForPhotoAccess(): Promise<void> {
  await requestPermissionsAsync(false, ['photo']);
}
