import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** The height that a multiline input must be given to show its whole text. The phone's grows by itself. */
export const useGrowingHeight = (_input: RefObject<TextInput | null>, _text: string): number | undefined =>
  undefined;
