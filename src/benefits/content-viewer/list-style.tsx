/*
 * Turns a list-style name into something that can draw the marker of a list item. The spec maps
 * each name to an entry made by one of two factories: one writes a counter as text, the other
 * draws a small shape that ignores the number. A list picks an entry's renderMarker and hands it
 * to MarkedListItem, which works out the counter and sets the marker beside the content. Markers
 * are centred in a box of fixed width, whose height the caller gives so that it fits the first
 * line of the content.
 */
import CounterStyle, { type CounterStyleRenderer } from '@jsamr/counter-style';
import decimal from '@jsamr/counter-style/presets/decimal';
import decimalLeadingZero from '@jsamr/counter-style/presets/decimalLeadingZero';
import lowerAlpha from '@jsamr/counter-style/presets/lowerAlpha';
import lowerGreek from '@jsamr/counter-style/presets/lowerGreek';
import lowerRoman from '@jsamr/counter-style/presets/lowerRoman';
// eslint-disable-next-line import/no-named-as-default -- the package's own name for it
import upperAlpha from '@jsamr/counter-style/presets/upperAlpha';
import upperRoman from '@jsamr/counter-style/presets/upperRoman';
import type { ComponentType, ReactNode } from 'react';
import { Text, View } from 'react-native';

import { Caret } from '@/design/caret';

import { DEFAULT_TEXT_STYLE, TEXT_COLOR } from './page-styles';

interface MarkerProps {
  counterIndex: number;
  markerBoxHeight: number;
}
type MarkerRenderer = (props: MarkerProps) => ReactNode;

interface ListStyleEntry {
  kind: 'textual' | 'unitary';
  counterStyle: CounterStyleRenderer;
  renderMarker: MarkerRenderer;
}

const color = TEXT_COLOR.black.neutral;

/**
 * The 26 is the same width as the left padding of ol and of indented blocks in the page styles, so
 * a change here has to be made there too, or marked and merely indented texts no longer line up.
 */
function MarkerWrapper({ markerBoxHeight, children }: { markerBoxHeight: number; children: ReactNode }) {
  return (
    <View style={{ width: 26, height: markerBoxHeight, alignItems: 'center', justifyContent: 'center' }}>
      {children}
    </View>
  );
}

function DiscMarker({ markerBoxHeight }: MarkerProps) {
  return (
    <MarkerWrapper markerBoxHeight={markerBoxHeight}>
      <View style={{ width: 4, height: 4, borderRadius: 2, backgroundColor: color }} />
    </MarkerWrapper>
  );
}

function CircleMarker({ markerBoxHeight }: MarkerProps) {
  return (
    <MarkerWrapper markerBoxHeight={markerBoxHeight}>
      <View style={{ width: 4, height: 4, borderRadius: 2, borderWidth: 0.8, borderColor: color }} />
    </MarkerWrapper>
  );
}

function SquareMarker({ markerBoxHeight }: MarkerProps) {
  return (
    <MarkerWrapper markerBoxHeight={markerBoxHeight}>
      <View style={{ width: 3.5, height: 3.5, backgroundColor: color }} />
    </MarkerWrapper>
  );
}

function DisclosureOpenMarker({ markerBoxHeight }: MarkerProps) {
  return (
    <MarkerWrapper markerBoxHeight={markerBoxHeight}>
      <Caret direction="down" width={10} height={8} roundness={0} color={color} />
    </MarkerWrapper>
  );
}

/**
 * The counter style renders the number with its prefix and suffix, so 3 in decimal comes as "3. ".
 * The trailing space is trimmed, since it would push the centred text to the left. Font scaling is
 * off because the box doesn't grow with the text.
 */
function TextualMarker({
  counterIndex,
  markerBoxHeight,
  counterStyle,
}: MarkerProps & { counterStyle: CounterStyleRenderer }) {
  return (
    <MarkerWrapper markerBoxHeight={markerBoxHeight}>
      <Text allowFontScaling={false} style={DEFAULT_TEXT_STYLE}>
        {counterStyle.renderMarker(counterIndex).trim()}
      </Text>
    </MarkerWrapper>
  );
}

/**
 * Binds the counter style into the renderer, so that a caller passes the same two props whichever
 * kind of entry it has picked.
 */
const textual = (counterStyle: CounterStyleRenderer): ListStyleEntry => ({
  kind: 'textual',
  counterStyle,
  renderMarker: (props) => <TextualMarker {...props} counterStyle={counterStyle} />,
});

/**
 * The marker component never sees the counter style; it only fills the entry, with a cyclic star
 * unless another is given.
 */
const unitary = (
  Marker: ComponentType<MarkerProps>,
  counterStyle = CounterStyle.cyclic('*'),
): ListStyleEntry => ({ kind: 'unitary', counterStyle, renderMarker: (props) => <Marker {...props} /> });

/** How lists mark their items, by list-style type. */
const listStyleSpec = {
  decimal: textual(decimal),
  'decimal-leading-zero': textual(decimalLeadingZero),
  'lower-alpha': textual(lowerAlpha),
  'lower-latin': textual(lowerAlpha),
  'upper-alpha': textual(upperAlpha),
  'upper-latin': textual(upperAlpha),
  'lower-greek': textual(lowerGreek),
  'lower-roman': textual(lowerRoman),
  'upper-roman': textual(upperRoman),
  disc: unitary(DiscMarker),
  circle: unitary(CircleMarker),
  square: unitary(SquareMarker),
  'disclosure-open': unitary(DisclosureOpenMarker),
  'disclosure-closed': unitary(DisclosureOpenMarker),
  none: unitary(() => null, CounterStyle.symbolic('').withSuffix(null)),
} satisfies Record<string, ListStyleEntry>;

interface MarkedListItemProps {
  /** Counted from 0. */
  index: number;
  /**
   * The number of the first item, 1 by default. With a start of 5 the item at index 2 gets
   * counterIndex 7.
   */
  startIndex?: number;
  markerBoxHeight: number;
  renderMarker: MarkerRenderer;
  children: ReactNode;
}

function MarkedListItem({
  index,
  startIndex = 1,
  markerBoxHeight,
  renderMarker,
  children,
}: MarkedListItemProps) {
  // The content takes the width that the marker leaves, so long text wraps beside the marker and
  // not below it. Both are aligned to the top, which keeps the marker at the first line however
  // high the content grows.
  return (
    <View role="listitem" style={{ flexDirection: 'row', alignItems: 'flex-start' }}>
      {renderMarker({ counterIndex: index + startIndex, markerBoxHeight })}
      <View style={{ flex: 1 }}>{children}</View>
    </View>
  );
}

export const ListStyle = { listStyleSpec, MarkedListItem };
