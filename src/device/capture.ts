import { File, Paths } from 'expo-file-system';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/**
 * Takes a picture of a view as it is on screen and answers the JPEG file's address.
 * Give the view a background (JPEG knows no transparency) and `collapsable={false}`, or the phone may not have it.
 */
export async function captureView(view: RefObject<View | null>): Promise<string> {
  const picture = new File(await captureRef(view, { format: 'jpg', quality: 0.9 }));
  // It lies wherever there is more room, but other apps may read only what is in the app's inner cache.
  if (!picture.uri.startsWith(Paths.cache.uri)) await picture.move(Paths.cache);
  return picture.uri;
}
