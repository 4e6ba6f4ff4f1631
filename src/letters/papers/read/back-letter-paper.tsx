/*
 * Reads the back of a letter from its fragment and hands photo and paper to BackLetterPaperFace,
 * which shows the photo if there is one. Without data nothing is drawn.
 */
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { BackLetterPaperFace } from '../back-letter-paper-composite-bg';

/**
 * The fields of letterBackPaper carry the names that BackLetterPaperFace expects, so the object is
 * passed on whole.
 */
export const backLetterPaperFragment = graphql(`
  fragment BackLetterPaperFragment on Letter {
    id
    letterBackPaper {
      id
      backgroundColor
      patternImageUrl
      centerImageUrl
      backgroundImageUrl
    }
    backImageUrl
  }
`);

interface BackLetterPaperProps {
  data: FragmentOf<typeof backLetterPaperFragment> | null | undefined;
}

export function BackLetterPaper({ data }: BackLetterPaperProps) {
  const letter = readFragment(backLetterPaperFragment, data);
  if (!letter) return null;
  return <BackLetterPaperFace photo={letter.backImageUrl} paper={letter.letterBackPaper} />;
}
