/*
 * Lays the text field of the letter over ruled lines that are drawn apart from it. The field
 * reports its height and its scroll offset; the first decides how many lines are drawn, the second
 * shifts them, so text and lines move as one. Scrolling and caret moves also raise a flag that the
 * owner of the sheet passes in. A press that the field doesn't take collapses the sheet of papers.
 */
import { useState } from 'react';
import { Pressable, type TextInputProps, View } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { FormField } from '@/design/form/form';
import { GestureTextInput } from '@/design/form/gesture-text-input';
import { colorOf } from '@/design/tokens/colors';

import type { HasTextMoved } from '../../papers/flip-count';
import { letterTextStyle, LINE_HEIGHT, USUAL_LINES } from '../../papers/paper-text';
import { RuledLines } from '../../papers/ruled-lines';
import { CONTENT_MAX_LENGTH } from '../../records/letter';
import { useDecorateLetterBottomSheetRefContext } from '../decorate/sheet-ref';
import { useIsFlipped } from '../flip-state-store';
import { useEditModeForm } from '../form/edit-mode-form';
import { useMode } from '../mode-store';

import { useFrontLetterPaperForModeContext } from './front-letter-paper-for-mode';

type ScrollEvent = Parameters<NonNullable<TextInputProps['onScroll']>>[0];

/** A browser tells only which element was scrolled. */
const offsetOf = ({ nativeEvent }: ScrollEvent) =>
  (nativeEvent as Partial<typeof nativeEvent>).contentOffset?.y ??
  (nativeEvent as unknown as { target: { scrollTop: number } }).target.scrollTop;

export function FrontLetterPaperContentField({ hasTextMoved }: { hasTextMoved: HasTextMoved }) {
  const { control } = useEditModeForm();
  const { frontLetterPaper } = useFrontLetterPaperForModeContext();
  const sheet = useDecorateLetterBottomSheetRefContext();
  const isFlipped = useIsFlipped();
  // While papers are tried or the back is shown, the field takes no typing and lets presses
  // through to the Pressable around it.
  const isEditable = useMode() === 'edit' && !isFlipped;
  // Lines that the text fills, plus one: content 3.4 line heights tall gives 4, and exactly 3
  // gives 4 too. No fewer than USUAL_LINES are drawn, so a short letter still has a ruled sheet.
  const [lines, setLines] = useState(0);
  // A shared value, so scrolling moves the lines without rendering the component again.
  const scrolled = useSharedValue(0);
  // Negative because the text goes up as the offset grows: scrolled by 40, the lines stand 40
  // higher.
  const linesStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -scrolled.get() }] }));
  // Only ever raises the flag. Lowering it is left to whoever else holds the shared value.
  const noteMove = () => hasTextMoved.set(true);

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => sheet.current?.collapse()} className="flex-1">
      <View className="absolute inset-x-0 -bottom-px top-0 overflow-hidden" pointerEvents="none">
        <Animated.View style={linesStyle}>
          <RuledLines count={Math.max(lines, USUAL_LINES)} color={frontLetterPaper?.underlineColor} />
        </Animated.View>
      </View>
      {/* A text field keeps even those presses that it does nothing with. */}
      <View className="flex-1" pointerEvents={isEditable ? 'auto' : 'none'}>
        <FormField
          control={control}
          name="content"
          render={({ field: { ref, value, onChange, onBlur } }) => (
            <GestureTextInput
              ref={ref}
              multiline
              aria-label="편지 내용"
              editable={isEditable}
              value={value}
              onChangeText={onChange}
              onBlur={onBlur}
              maxLength={CONTENT_MAX_LENGTH}
              allowFontScaling={false}
              selectionColor={colorOf('semantic-text-primary-strong')}
              cursorColor={colorOf('semantic-text-primary-strong')}
              onContentSizeChange={({ nativeEvent }) =>
                setLines(Math.floor(nativeEvent.contentSize.height / LINE_HEIGHT) + 1)
              }
              onScroll={(event) => {
                // The lines lie outside the field and would stand still under moving text without
                // this.
                scrolled.set(offsetOf(event));
                noteMove();
              }}
              onSelectionChange={noteMove}
              className="web:outline-none flex-1 p-0 text-semantic-text-normal"
              style={[letterTextStyle, { textAlignVertical: 'top' }]}
            />
          )}
        />
      </View>
    </Pressable>
  );
}
