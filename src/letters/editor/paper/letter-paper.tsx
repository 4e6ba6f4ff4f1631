/*
 * Puts the front and the back on a card that turns by a swipe, and moves it clear of the keyboard.
 * The turn count and the isFlipped flag come from the flip store, so other parts of the editor can
 * turn the same sheet. The text field and the swipe share one more value, by which the swipe
 * learns that the text has moved. A press on the sheet closes the keyboard and collapses the sheet
 * of papers.
 */
import { Keyboard, Pressable } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FullKeyboardAvoidingView } from '@/design/full-keyboard-avoiding-view';

import { FlipCard } from '../../papers/flip-card';
import { useFlipSwipe } from '../../papers/flip-count';
import { DECORATE_LETTER_BUTTON_HEIGHT } from '../decorate/decorate-letter-button';
import { useDecorateLetterBottomSheetRefContext } from '../decorate/sheet-ref';
import { useFlipCountSharedValue, useFlipStateActions, useIsFlipped } from '../flip-state-store';

import { BackLetterPaper } from './back-letter-paper';
import { FrontLetterPaper } from './front-letter-paper';
import { FrontLetterPaperForModeContextProvider } from './front-letter-paper-for-mode';

/** The letter being written, on a sheet that a swipe turns over. */
export function LetterPaper() {
  const { bottom } = useSafeAreaInsets();
  const sheet = useDecorateLetterBottomSheetRefContext();
  const flipCount = useFlipCountSharedValue();
  const isFlipped = useIsFlipped();
  const { toggleIsFlipped } = useFlipStateActions();
  // Made here because it has two users: the text field raises it on scrolling or a caret move, and
  // the swipe takes it as an option.
  const hasTextMoved = useSharedValue(false);
  const swipe = useFlipSwipe(flipCount, {
    onFlip: () => {
      // The flag doesn't follow the count, so it is toggled with each flip; otherwise the text
      // field would stay editable behind the back.
      toggleIsFlipped();
      // The text field has turned away, but would keep the keyboard open.
      Keyboard.dismiss();
    },
    hasTextMoved,
  });

  // The text area has a Pressable of its own inside this one, which answers presses there; this
  // one gets those around it.
  const press = () => {
    Keyboard.dismiss();
    sheet.current?.collapse();
  };
  // On the web, 'pan-y' leaves vertical moves to the browser, so the text can scroll while
  // sideways ones reach the swipe. userSelect keeps the text selectable.
  return (
    <FullKeyboardAvoidingView keyboardVerticalOffset={DECORATE_LETTER_BUTTON_HEIGHT + bottom + 130}>
      <GestureDetector gesture={swipe} touchAction="pan-y" userSelect="auto">
        <Pressable accessible={false} tabIndex={-1} onPress={press} className="flex-1 p-4">
          <FlipCard
            flipCountSv={flipCount}
            isFlipped={isFlipped}
            cardClassName="h-full w-full"
            RegularContent={
              <FrontLetterPaperForModeContextProvider>
                <FrontLetterPaper hasTextMoved={hasTextMoved} />
              </FrontLetterPaperForModeContextProvider>
            }
            FlippedContent={<BackLetterPaper />}
          />
        </Pressable>
      </GestureDetector>
    </FullKeyboardAvoidingView>
  );
}
