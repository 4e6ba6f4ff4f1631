import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/**
 * Takes a picture of a view as it is on screen and answers the JPEG file's address.
 * Give the view a background (JPEG knows no transparency) and `collapsable={false}`, or the phone may not have it.
 */
export const captureView = (view: RefObject<View | null>): Promise<string> =>
  captureRef(view, { format: 'jpg', quality: 0.9 });
