/*
 * Checks what class names turn into by rendering real views and reading the flattened style they
 * end up with. The first tables cover single views: which class wins over another, and which ones
 * set nothing. The later tests cover what depends on surroundings or time, such as variables from
 * a container, pressed and disabled states, measured size, a rerender and animated styles. The
 * last one covers components from libraries, some of which receive classes as plain props instead
 * of a style.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { vars } from 'nativewind';
import { FlatList, Pressable, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';

import { Animated } from '../animated';
import { TextInput } from '../form/text-field';
import { LinearGradient } from '../linear-gradient';
import { Svg } from '../svg';
import { Tab } from '../tab/tab';
import { Text } from '../text/text';

/**
 * Hidden elements are included because classes such as `hidden` make the view one that the query
 * would otherwise skip. Flattening merges nested style lists with later entries winning, and a
 * view without a style counts as an empty object.
 */
const styleOf = (testID: string): ViewStyle & TextStyle =>
  StyleSheet.flatten(screen.getByTestId(testID, { includeHiddenElements: true }).props['style']) ?? {};

const styleFor = (className: string) => {
  render(<View testID="styled" className={className} />);
  return styleOf('styled');
};

/**
 * Mirrors the `body1` entry of the type styles. The letter spacing is compared loosely, to within
 * 0.005, since it is a fraction.
 */
const body1 = { fontSize: 16, lineHeight: 24, letterSpacing: expect.closeTo(0.091) };

// The order of the names means nothing: the sheet's own order decides.
test.each<[classes: string, style: object]>([
  ['text-body1 text-[18px]', body1],
  ['text-[18px] text-body1', body1],
  ['text-body1 leading-8', { fontSize: 16, lineHeight: 32 }],
  ['leading-8 text-body1', { lineHeight: 32 }],
  ['text-title3 tracking-[1px]', { fontSize: 17, letterSpacing: 1 }],
  ['tracking-[1px] text-title3', { letterSpacing: 1 }],
  ['text-[28px] leading-none', { fontSize: 28, lineHeight: 28 }],
  ['text-[28px] text-headline1 leading-none', { fontSize: 28, lineHeight: 28 }],
  ['font-bold font-[400]', { fontFamily: 'Pretendard-Bold', fontWeight: '400' }],
  ['font-handwriting', { fontFamily: 'NanumPenScript_400Regular' }],
  ['flex-1 shrink-0', { flexGrow: 1, flexShrink: 0, flexBasis: '0%' }],
  ['shrink-0 flex-1', { flexGrow: 1, flexShrink: 0 }],
  ['flex-[2]', { flexGrow: 2, flexShrink: 1, flexBasis: '0%' }],
  ['flex-none', { flexGrow: 0, flexShrink: 0 }],
  ['flex-initial', { flexGrow: 0, flexShrink: 1 }],
  ['hidden flex', { display: 'none' }],
  ['h-2 size-4', { width: 16, height: 8 }],
  ['w-3 size-4 h-2', { width: 12, height: 8 }],
  ['gap-1.5', { rowGap: 6, columnGap: 6 }],
  ['px-4 p-2 pl-1', { padding: 8, paddingRight: 16, paddingLeft: 4 }],
  ['mb-1 my-2', { marginTop: 8, marginBottom: 4 }],
  ['-mb-[1px]', { marginBottom: -1 }],
  ['left-1/2 w-2/6', { left: '50%', width: '33.33%' }],
  ['inset-0', { inset: 0 }],
  ['aspect-[18/10]', { aspectRatio: '18 / 10' }],
  ['z-10', { zIndex: 10 }],
  ['invisible opacity-50', { opacity: 0 }],
  ['opacity-0 visible', { opacity: 1 }],
  ['bg-[rgba(0,0,0,0.65)]', { backgroundColor: '#000000a6' }],
  ['bg-semantic-background-dimmer', { backgroundColor: '#000000bf' }],
  ['text-semantic-text-primary-strong', { color: '#276f51' }],
  ['border border-[1.5px] border-semantic-line-danger', { borderWidth: 1.5, borderColor: '#ff4242' }],
  ['border-b-8 border-b-semantic-line-normal', { borderBottomWidth: 8, borderBottomColor: '#ebebeb' }],
  ['rounded-full', { borderRadius: 9999 }],
  ['rounded-xl rounded-t-none', { borderRadius: 12, borderTopLeftRadius: 0, borderTopRightRadius: 0 }],
  ['rounded-ss-lg rounded-ee-sm', { borderStartStartRadius: 8, borderEndEndRadius: 2 }],
  ['underline', { textDecorationLine: 'underline' }],
  ['[text-shadow:_0_0_2px_rgb(0_0_0_/_14%)]', { textShadowColor: '#00000024', textShadowRadius: 2 }],
  [
    'shadow-[0_3px_1px_rgba(0,0,0,0.06)_0_3px_8px_rgba(0,0,0,0.15)]',
    {
      shadowColor: '#0000000f',
      shadowOffset: { width: 0, height: 3 },
      shadowRadius: 1,
      shadowOpacity: 1,
      elevation: 1,
    },
  ],
])('%s', (classes, style) => {
  // Compares only the listed keys, so a row may leave out what it is not about: `leading-8
  // text-body1` checks just that the line height is 32 and not the 24 of `body1`.
  expect(styleFor(classes)).toMatchObject(style);
});

test.each([
  'bg-calculator-main1',
  'ios:shadow-footer',
  'contents',
  'h-auto',
  'outline',
  'blur-[4px]',
  'tabular-nums',
  'disabled:cursor-not-allowed',
  'no-such-class',
])('%s sets nothing', (classes) => {
  // A key that is present with an undefined value counts as not set, so only real values make a
  // row fail.
  expect(Object.entries(styleFor(classes)).filter(([, value]) => value !== undefined)).toEqual([]);
});

// Only `main1` gets a value from the container. The other class refers to
// `--color-calculator-point1-text`, the hyphenated form of its name, which nobody sets here, so
// the text keeps no colour.
test('a themed container colours what is inside it', () => {
  render(
    <View style={vars({ '--color-calculator-main1': '#123456' })}>
      <View testID="main" className="bg-calculator-main1" />
      <Text testID="missing" className="text-calculator-point1Text" />
    </View>,
  );
  expect(styleOf('main').backgroundColor).toBe('#123456');
  expect(styleOf('missing').color).toBeUndefined();
});

test('a state class wins over a plain one, and disabled over pressed', () => {
  const classes = 'opacity-70 active:opacity-80 disabled:opacity-50';
  const button = <Pressable testID="button" className={classes} />;
  const { rerender } = render(button);
  expect(styleOf('button').opacity).toBeCloseTo(0.7);
  fireEvent(screen.getByTestId('button'), 'pressIn');
  expect(styleOf('button').opacity).toBeCloseTo(0.8);
  // No `pressOut` comes before this, so the button is disabled in the middle of a press. The
  // expected 0.5 shows that the disabled class prevails over the 0.8 of the pressed one.
  rerender(<Pressable testID="button" disabled className={classes} />);
  expect(styleOf('button').opacity).toBeCloseTo(0.5);
});

// The press is fired on the parent while the style is read from the child, which itself is never
// pressed.
test('a group underlines its text while it is pressed', () => {
  render(
    <Pressable testID="group" className="group">
      <Text testID="text" className="group-active:underline" />
    </Pressable>,
  );
  fireEvent(screen.getByTestId('group'), 'pressIn');
  expect(styleOf('text').textDecorationLine).toBe('underline');
});

test('a view is moved by half of its own size, and transforms add up', () => {
  render(<View testID="box" className="-translate-x-1/2 -translate-y-1/2 rotate-90 scale-[0.75]" />);
  // A shift by half needs the view's size, and the test renderer lays nothing out, so the event
  // supplies it: 40 wide gives -20 and 20 high gives -10.
  fireEvent(screen.getByTestId('box'), 'layout', { nativeEvent: { layout: { width: 40, height: 20 } } });
  // A transform is a list of small objects. Merging them into one lets the check ignore their
  // order, though of two entries with the same key only the later would be seen.
  expect(Object.assign({}, ...(styleOf('box').transform as object[]))).toMatchObject({
    translateX: -20,
    translateY: -10,
    rotate: '90deg',
    scaleX: 0.75,
    scaleY: 0.75,
  });
});

test('the classes of an earlier state leave with it', () => {
  // One array serves both renders on purpose. If classes were added to the array itself, those of
  // the first render would still be in it for the second; the copy made in `interop.ts` prevents
  // that.
  const style = [{ margin: 1 }];
  const list = (className: string) => (
    <FlatList testID="list" data={[]} renderItem={null} className={className} style={style} />
  );
  const { rerender } = render(list('p-4 bg-semantic-fill-danger'));
  rerender(list('bg-semantic-fill-primary'));
  // Uses `toEqual`, because a leftover padding of 16 from `p-4` has to fail the test and a partial
  // match would let it through.
  expect(styleOf('list')).toEqual({ margin: 1, backgroundColor: '#3fb382' });
});

// The static width, the animated opacity and the classes all have to arrive together; none may
// replace the others.
test('a view that moves keeps its classes', () => {
  function Moving() {
    const style = useAnimatedStyle(() => ({ opacity: 0.5 }));
    return <Animated.View testID="moving" className="absolute h-4" style={[{ width: 8 }, style]} />;
  }
  render(<Moving />);
  expect(styleOf('moving')).toMatchObject({ position: 'absolute', height: 16, width: 8, opacity: 0.5 });
});

test('views of libraries take classes too', () => {
  render(
    <>
      <LinearGradient testID="gradient" colors={['#000', '#fff']} className="absolute h-4" />
      <Svg testID="drawing" className="size-5" />
      <View testID="around">
        <Tab
          className="h-24"
          navigationState={{ index: 0, routes: [{ key: 'a', title: 'a' }] }}
          onIndexChange={() => undefined}
          renderScene={() => null}
        />
      </View>
      <TextInput
        placeholder="input"
        placeholderClassName="text-body1 text-semantic-text-danger"
        cursorClassName="text-[#6e88e2]"
      />
    </>,
  );
  expect(styleOf('gradient')).toMatchObject({ position: 'absolute', height: 16 });
  // The drawing passes its size to the native view as `bbWidth` and `bbHeight`, so `size-5` shows
  // up there as 20 and not in a style.
  expect(screen.getByTestId('drawing').props).toMatchObject({ bbWidth: 20, bbHeight: 20 });
  // The search includes the element it starts from, so the first match is the wrapper and the
  // second is the outermost view of the tabs.
  const [, tabs] = screen.getByTestId('around').findAllByType('View' as never);
  expect(StyleSheet.flatten(tabs?.props['style'] as ViewStyle)).toMatchObject({ height: 96 });
  // These colours are props, not styles, so they must arrive as plain values:
  // `text-semantic-text-danger` ends as `#ff4242`, while the size class beside it sets no colour.
  expect(screen.getByPlaceholderText('input').props).toMatchObject({
    placeholderTextColor: '#ff4242',
    cursorColor: '#6e88e2',
    selectionColor: '#276f51',
  });
});
