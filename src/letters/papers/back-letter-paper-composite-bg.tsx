/*
 * Draws the back of a letter sheet as a stack of absolutely placed layers: colour, background
 * picture, pattern or photo, centre picture. BackLetterPaperFace decides whether the writer's
 * photo or the paper's own pictures go in, and BackLetterPaperCompositeBg paints them in that
 * order, later ones over earlier ones. A layer without a source is left out.
 */
import { StyleSheet, View } from 'react-native';

import { Image } from '@/design/image';

import { LETTER_PAPER_SHADOW } from '../records/letter';

type Source = string | null | undefined;

interface BackLetterPaperCompositeBgProps {
  backgroundColor?: string | undefined;
  backgroundImageSource?: Source;
  patternOrCustomImageSource?: Source;
  centerImageSource?: Source;
  size: keyof typeof INSETS;
}

const INSETS = { sm: 8, md: 24 };

/** A back paper's layers. On a background picture the pattern lies like a smaller sheet. */
export function BackLetterPaperCompositeBg({
  backgroundColor,
  backgroundImageSource,
  patternOrCustomImageSource,
  centerImageSource,
  size,
}: BackLetterPaperCompositeBgProps) {
  // Only a background picture makes a margin: with size md the pattern then keeps 24 from each
  // edge, with sm 8. Without that picture the inset is 0 and the pattern covers the whole sheet.
  const inset = backgroundImageSource ? INSETS[size] : 0;
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor }]}>
      {backgroundImageSource && (
        <Image source={backgroundImageSource} contentFit="fill" style={StyleSheet.absoluteFill} />
      )}
      {patternOrCustomImageSource && (
        <Image
          source={patternOrCustomImageSource}
          contentFit="cover"
          style={{ position: 'absolute', top: inset, right: inset, bottom: inset, left: inset }}
        />
      )}
      {centerImageSource && (
        <Image source={centerImageSource} contentFit="cover" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

interface BackPaper {
  backgroundColor: string;
  backgroundImageUrl: string | null;
  patternImageUrl: string;
  centerImageUrl: string | null;
}

interface BackLetterPaperFaceProps {
  /** The writer's own photo. It leaves nothing of a paper to be seen. */
  photo: Source;
  paper: BackPaper | null | undefined;
}

/** The whole back of a sheet. */
export function BackLetterPaperFace({ photo, paper }: BackLetterPaperFaceProps) {
  // A photo goes in without a background picture, so its inset is 0 and it reaches the edges. When
  // there is neither photo nor paper, each source is undefined and only the white ground with its
  // shadow is left.
  return (
    <View className="absolute inset-0 bg-semantic-static-white" style={{ boxShadow: LETTER_PAPER_SHADOW }}>
      {photo ? (
        <BackLetterPaperCompositeBg size="md" patternOrCustomImageSource={photo} />
      ) : (
        <BackLetterPaperCompositeBg
          size="md"
          backgroundColor={paper?.backgroundColor}
          backgroundImageSource={paper?.backgroundImageUrl}
          patternOrCustomImageSource={paper?.patternImageUrl}
          centerImageSource={paper?.centerImageUrl}
        />
      )}
    </View>
  );
}
