import { type RefObject, useEffectEvent, useLayoutEffect } from 'react';
import type { TextInput } from 'react-native';

/** A text area never says that its text has become shorter than itself: it is asked while it has no height. */
export function contentHeightOf(area: HTMLTextAreaElement) {
  const { height } = area.style;
  area.style.height = '0';
  const contentHeight = area.scrollHeight;
  area.style.height = height;
  return contentHeight;
}

export function useContentHeight(
  input: RefObject<TextInput | null>,
  text: string,
  onChange: (height: number) => void,
) {
  const tell = useEffectEvent(onChange);
  useLayoutEffect(() => {
    tell(contentHeightOf(input.current as unknown as HTMLTextAreaElement));
  }, [input, text]);
  return {};
}
