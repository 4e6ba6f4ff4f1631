/*
 * Joins the swipe, the shared flip count and the two faces of a letter. The swipe changes
 * flipCountSv and FlipCard turns by it directly, while isFlipped comes back through the context to
 * settle which face takes touches. It needs a FlipStateContextProvider above it.
 */
import { GestureDetector } from 'react-native-gesture-handler';
import { View } from 'react-native';

import type { FragmentOf } from '@/frame/data/graphql';

import { FlipCard } from '../flip-card';
import { useFlipSwipe } from '../flip-count';

import { BackLetterPaper, type backLetterPaperFragment } from './back-letter-paper';
import { useFlipStateContext } from './flip-state';
import { FrontLetterPaper, type frontLetterPaperFragment } from './front-letter-paper';

interface LetterPaperProps {
  data:
    | (FragmentOf<typeof frontLetterPaperFragment> & FragmentOf<typeof backLetterPaperFragment>)
    | null
    | undefined;
}

/** A letter to read, on a sheet that a swipe turns over. It fills its parent. */
export function LetterPaper({ data }: LetterPaperProps) {
  const { flipCountSv, isFlipped } = useFlipStateContext();
  // No options are given, so distance alone decides here: 20 or more to either side turns the
  // sheet.
  const swipe = useFlipSwipe(flipCountSv);
  // On the web, pan-y leaves upright scrolling to the browser. The uncollapsed view gives the
  // detector a native view to hold on to.
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y" userSelect="auto">
      <View collapsable={false} className="flex-1">
        <FlipCard
          flipCountSv={flipCountSv}
          isFlipped={isFlipped}
          cardClassName="h-full w-full"
          RegularContent={<FrontLetterPaper data={data} />}
          FlippedContent={<BackLetterPaper data={data} />}
        />
      </View>
    </GestureDetector>
  );
}
