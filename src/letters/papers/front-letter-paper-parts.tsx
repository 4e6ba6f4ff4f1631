/*
 * Draws the pieces of a letter's front that stand around its text: the paper with its shadow, and
 * the To and From lines. Both name lines go through WrittenName, so they share one hand, one size
 * and a bottom border in the given colour, and differ only in their first word and the side they
 * keep to.
 */
import { View } from 'react-native';

import { cn } from '@/design/cn';
import { Image } from '@/design/image';
import { Text } from '@/design/text/text';
import { fontFamilies } from '@/design/tokens/typography';

import { LETTER_PAPER_SHADOW } from '../records/letter';

interface FrontLetterPaperBgProps {
  backgroundColor: string | undefined;
  source: string | undefined;
}

export function FrontLetterPaperBg({ backgroundColor, source }: FrontLetterPaperBgProps) {
  // White stands in only for a missing colour. The picture covers the full sheet and lies over it.
  return (
    <View
      className="absolute inset-0"
      style={{ backgroundColor: backgroundColor ?? 'white', boxShadow: LETTER_PAPER_SHADOW }}
    >
      <Image source={source} contentFit="cover" style={{ width: '100%', height: '100%' }} />
    </View>
  );
}

interface WrittenNameProps {
  name: string;
  underlineColor: string | undefined;
}

/**
 * Held to a single line: shrink lets a long name give way to its neighbour in a row, and the text
 * is then cut short instead of wrapping.
 */
function WrittenName({
  text,
  underlineColor,
  className,
}: { text: string; className: string } & Pick<WrittenNameProps, 'underlineColor'>) {
  return (
    <View className={cn('shrink border-b', className)} style={{ borderBottomColor: underlineColor }}>
      <Text numberOfLines={1} style={nameStyle}>
        {text}
      </Text>
    </View>
  );
}

const nameStyle = { fontFamily: fontFamilies.handwriting, fontSize: 18, lineHeight: 28 };

export function FrontLetterPaperToText({ name, underlineColor }: WrittenNameProps) {
  return <WrittenName text={`To ${name}`} underlineColor={underlineColor} className="self-start" />;
}

export function FrontLetterPaperFromText({ name, underlineColor }: WrittenNameProps) {
  return <WrittenName text={`From ${name}`} underlineColor={underlineColor} className="self-end" />;
}
