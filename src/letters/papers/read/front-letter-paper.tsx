/*
 * Lays out the front of a letter: the paper lies behind, and over it stand the To line with the
 * date, the text, and the From line. The names and the text take their line colour from the same
 * letterFrontPaper. Without data nothing is drawn.
 */
import { View } from 'react-native';

import { formatyyyyMMddWithDots } from '@/design/date/formats';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import {
  FrontLetterPaperBg,
  FrontLetterPaperFromText,
  FrontLetterPaperToText,
} from '../front-letter-paper-parts';

import { FrontLetterPaperContentText } from './front-letter-paper-content-text';

export const frontLetterPaperFragment = graphql(`
  fragment FrontLetterPaperFragment on Letter {
    id
    toName
    fromName
    content
    createdAt
    letterFrontPaper {
      id
      backgroundColor
      patternImageUrl
      underlineColor
    }
  }
`);

interface FrontLetterPaperProps {
  data: FragmentOf<typeof frontLetterPaperFragment> | null | undefined;
}

export function FrontLetterPaper({ data }: FrontLetterPaperProps) {
  const letter = readFragment(frontLetterPaperFragment, data);
  if (!letter) return null;
  // Taken apart only after the check above, as there is no letter to read it from before that.
  const { backgroundColor, patternImageUrl, underlineColor } = letter.letterFrontPaper;
  // The background is placed absolutely and comes first, so the padded column after it is drawn on
  // top. Within the column the text has flex 1 and gets the height that the two name rows leave
  // over; its visible lines are counted from that height.
  return (
    <View className="flex-1">
      <FrontLetterPaperBg backgroundColor={backgroundColor} source={patternImageUrl} />
      <View className="flex-1 gap-2 px-6 py-5">
        <View className="flex-row items-center justify-between gap-3">
          <FrontLetterPaperToText name={letter.toName} underlineColor={underlineColor} />
          <Text className="text-caption1">{formatyyyyMMddWithDots(letter.createdAt)}</Text>
        </View>
        {/* Another letter is another text to measure, from its beginning. */}
        <FrontLetterPaperContentText
          key={letter.id}
          content={letter.content}
          underlineColor={underlineColor}
        />
        <FrontLetterPaperFromText name={letter.fromName} underlineColor={underlineColor} />
      </View>
    </View>
  );
}
