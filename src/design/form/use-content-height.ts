import type { RefObject } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** Tells how high the whole text of a multiline input is, its inner space included. */
export const useContentHeight = (
  _input: RefObject<TextInput | null>,
  _text: string,
  onChange: (height: number) => void,
): Pick<TextInputProps, 'onContentSizeChange'> => ({
  onContentSizeChange: ({ nativeEvent }) => onChange(nativeEvent.contentSize.height),
});
