import { type ActionSheetOptions, useActionSheet as useLibrary } from '@expo/react-native-action-sheet';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fontFamilies } from './tokens/typography';
import { windowSize } from './window-size';

/** Lets the user choose one of a few actions at the bottom of the screen. */
export function useActionSheet() {
  const { bottom } = useSafeAreaInsets();
  const { showActionSheetWithOptions } = useLibrary();
  return (options: ActionSheetOptions, onChoose: (index: number | undefined) => void) =>
    showActionSheetWithOptions(
      {
        // Its own choice has no Korean letters in a browser.
        textStyle: { fontFamily: fontFamilies.regular },
        titleTextStyle: { fontFamily: fontFamilies.semibold },
        containerStyle: {
          backgroundColor: 'white',
          paddingBottom: bottom,
          // A longer list scrolls.
          maxHeight: windowSize.height * 0.9,
        },
        ...options,
      },
      onChoose,
    );
}
