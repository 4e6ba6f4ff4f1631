import { launchImageLibraryAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';

/** Lets the person choose a photo and cut a square out of it. Answers its local address, or nothing. */
export async function pickSquarePhoto(): Promise<string | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [1, 1],
  });
  return assets?.[0]?.uri;
}

/** Asks for the right to read photos, unless that was settled before. */
export async function askForPhotoAccess(): Promise<void> {
  await requestMediaLibraryPermissionsAsync();
}
