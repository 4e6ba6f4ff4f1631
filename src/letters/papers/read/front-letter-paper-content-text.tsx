/*
 * Shows a letter's text over ruled lines that scroll along with it. The scroll view and the text
 * are each measured on layout and turned into line counts, and the larger one is ruled, so a short
 * letter still fills the sheet and a long one has lines down to its end. Scrolling stops while the
 * back is shown.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, Text, View } from 'react-native';

import { letterTextStyle, LINE_HEIGHT, USUAL_LINES } from '../paper-text';
import { RuledLines } from '../ruled-lines';

import { CustomGestureScrollView } from './custom-gesture-scroll-view';
import { useFlipStateContext } from './flip-state';

interface FrontLetterPaperContentTextProps {
  content: string;
  underlineColor: string;
}

/**
 * A started line isn't counted: a height of 500 gives 15 lines, which take up 480.
 */
const linesIn = ({ nativeEvent }: LayoutChangeEvent) => Math.floor(nativeEvent.layout.height / LINE_HEIGHT);

export function FrontLetterPaperContentText({ content, underlineColor }: FrontLetterPaperContentTextProps) {
  const { isFlipped } = useFlipStateContext();
  // Before the first layout event there are lines to show already.
  const [visibleLines, setVisibleLines] = useState(USUAL_LINES);
  const [textLines, setTextLines] = useState(0);
  return (
    <CustomGestureScrollView
      scrollEnabled={!isFlipped}
      onLayout={(event) => setVisibleLines(linesIn(event))}
      style={{ flex: 1 }}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      <View className="absolute inset-x-0 top-0">
        <RuledLines count={Math.max(visibleLines, textLines)} color={underlineColor} />
      </View>
      <Text
        allowFontScaling={false}
        onLayout={(event) => setTextLines(linesIn(event))}
        className="text-semantic-text-normal"
        style={letterTextStyle}
      >
        {content}
      </Text>
    </CustomGestureScrollView>
  );
}
