/*
 * Draws the pictures, headings and quotes of a content page in place of the HTML library's own
 * versions. A picture takes its shape from its address, so its box has the final size before
 * anything is loaded. The library's image state then decides between the picture and a text in the
 * same box. A heading hands its view to the page scroller under its id, which lets links within
 * the page reach it.
 */
import {
  type CustomBlockRenderer,
  IMGElementContainer,
  IMGElementContentAlt,
  type ImageDimensions,
  useIMGElementProps,
  useIMGElementState,
} from '@native-html/render';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { Image } from '@/design/image';
import { Text } from '@/design/text/text';
import { isTrustedAddress } from '@/frame/browser/trusted-address';

import { usePageScroller } from './page-scroller';
import { BORDER_COLOR, TEXT_COLOR } from './page-styles';

/** Width by height, which the page tells in the picture's address. */
export function ratioOf(address: string) {
  // A missing parameter gives NaN, and so does a word; these, zero, negative and infinite values
  // fall back to a square. For example, "?size=2&ratio=1.5#b" gives 1.5.
  const ratio = Number(/[?&]ratio=([^&#]*)/.exec(address)?.[1]);
  return ratio > 0 && Number.isFinite(ratio) ? ratio : 1;
}

// The library counts in points, but a picture in a list or a callout is narrower than the page.
const WHOLE_CONTAINER = { width: '100%', height: '100%' } as unknown as ImageDimensions;

export const ImageRenderer: CustomBlockRenderer = (props) => {
  const element = useIMGElementProps(props);
  // Without one of its own it would have that of the page.
  const uri = (props.tnode.attributes['src'] && element.source.uri) || '';
  // Passed on as a natural size of ratio by 1, since only the proportion matters: 0.75 stands for
  // 0.75 wide and 1 high.
  const aspectRatio = ratioOf(uri);
  // With its size known, nothing is loaded only to be measured.
  const state = useIMGElementState({
    ...element,
    cachedNaturalDimensions: { width: aspectRatio, height: 1 },
  });

  // The container has the aspect ratio in both branches, so text below doesn't jump when a picture
  // fails. An address that isn't trusted gets the alternative text without a request for the
  // picture.
  return (
    <IMGElementContainer
      {...element.containerProps}
      onPress={element.onPress}
      style={{ ...state.containerStyle, aspectRatio, marginVertical: 8 }}
    >
      {state.type === 'success' && isTrustedAddress(uri) ? (
        <Image
          source={state.source}
          alt={element.alt}
          transition={300}
          onError={({ error }) => state.onError(new Error(error))}
          style={{ width: '100%', height: '100%' }}
        />
      ) : (
        <IMGElementContentAlt {...state} alt="" altColor={BORDER_COLOR.callout} dimensions={WHOLE_CONTAINER}>
          <Text className="text-center text-label2 text-semantic-text-alternative">
            {element.alt || '사진을 불러오지 못했어요'}
          </Text>
        </IMGElementContentAlt>
      )}
    </IMGElementContainer>
  );
};

export const HeadingRenderer: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const ref = useRef<View>(null);
  const scroller = usePageScroller();
  const { id } = props.tnode;
  // What register returns becomes the effect's cleanup, run when the id or the scroller changes
  // and when the heading goes. A heading without an id isn't registered.
  useEffect(() => (id ? scroller?.register(id, ref) : undefined), [id, scroller]);
  return (
    <View ref={ref} collapsable={false}>
      <TDefaultRenderer {...props} />
    </View>
  );
};

/**
 * The bar is placed absolutely inside the wrapper, so it follows the height of the quote; the left
 * padding keeps the text clear of it.
 */
export const BlockquoteRenderer: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => (
  <View style={{ marginVertical: 12 }}>
    <TDefaultRenderer {...props} style={{ ...props.style, paddingLeft: 16 }} />
    <View
      style={{
        position: 'absolute',
        top: 1,
        bottom: 1,
        left: 0,
        width: 2,
        backgroundColor: TEXT_COLOR.black.neutral,
      }}
    />
  </View>
);
