/*
 * Shares the list of front papers on offer, and the backs that go with each, with the whole
 * editor. The provider unwraps the query's fragments once, so readers get plain papers. Two
 * lookups build on that list: one finds a front by its id, the other picks the back that a front
 * starts with.
 */
import type { ReactNode } from 'react';

import { type FragmentOf, graphql, readFragment, type ResultOf } from '@/frame/data/graphql';
import { createProvidedContext } from '@/frame/storage/provided';

import type { BackLetterPaperChoice } from '../records/letter';

/**
 * Each entry of letterPaperMaps pairs the front with one back. Their order matters, since the
 * first is the default.
 */
export const frontLetterPaperListDataFragment = graphql(`
  fragment FrontLetterPaperListDataFragment on LetterFrontPaper {
    id
    patternImageUrl
    backgroundColor
    underlineColor
    letterPaperMaps {
      id
      letterBackPaper {
        id
        patternImageUrl
        backgroundColor
        centerImageUrl
        backgroundImageUrl
      }
    }
  }
`);

export type OfferedFrontPaper = ResultOf<typeof frontLetterPaperListDataFragment>;

const [FrontLetterPaperListDataContext, useFrontLetterPaperListDataContext] = createProvidedContext<
  readonly OfferedFrontPaper[]
>('Missing FrontLetterPaperListDataContextProvider');
export { useFrontLetterPaperListDataContext };

interface FrontLetterPaperListDataProviderProps {
  data: readonly FragmentOf<typeof frontLetterPaperListDataFragment>[];
  children: ReactNode;
}

/** The papers to choose from, each with the backs that suit it. */
export function FrontLetterPaperListDataProvider({ data, children }: FrontLetterPaperListDataProviderProps) {
  return (
    <FrontLetterPaperListDataContext value={readFragment(frontLetterPaperListDataFragment, data)}>
      {children}
    </FrontLetterPaperListDataContext>
  );
}

/**
 * Undefined when the id is undefined or not in the list, so callers must do without a paper.
 */
export const useFrontLetterPaper = (id: number | undefined) =>
  useFrontLetterPaperListDataContext().find((paper) => paper.id === id);

/** The back that a front paper comes with. Nothing when it has none: the person must choose a photo. */
export function defaultBackOf(paper: OfferedFrontPaper | undefined): BackLetterPaperChoice | undefined {
  // A front whose maps hold the backs 5 and 8 gives { type: 'preset', id: 5 }; one with no maps,
  // or no front at all, gives undefined.
  const back = paper?.letterPaperMaps[0]?.letterBackPaper;
  return back && { type: 'preset', id: back.id };
}
