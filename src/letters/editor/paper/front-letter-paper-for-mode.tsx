/*
 * Picks the front paper to draw, by the mode, and shares it with the parts of the front so that
 * they agree on one paper.
 */
import type { ReactNode } from 'react';

import { createProvidedContext } from '@/frame/storage/provided';

import { useFrontLetterPaperId } from '../decorate/temp-store';
import { useEditModeFormValue } from '../form/edit-mode-form';
import { type OfferedFrontPaper, useFrontLetterPaper } from '../front-letter-paper-list-data';
import { useMode } from '../mode-store';

/**
 * The paper is wrapped in an object, so readers get a value even when no paper was found.
 */
const [FrontLetterPaperForModeContext, useFrontLetterPaperForModeContext] = createProvidedContext<{
  frontLetterPaper: OfferedFrontPaper | undefined;
}>('Missing FrontLetterPaperForModeContextProvider');
export { useFrontLetterPaperForModeContext };

/** The paper on show: the letter's own, or the one that the person is trying. */
export function FrontLetterPaperForModeContextProvider({ children }: { children: ReactNode }) {
  // Both ids are read before the choice, as hooks can't depend on the mode. Back in 'edit', the
  // form's paper shows again, whatever was tried.
  const ownId = useEditModeFormValue('frontLetterPaperId');
  const triedId = useFrontLetterPaperId();
  const frontLetterPaper = useFrontLetterPaper(useMode() === 'edit' ? ownId : triedId);
  return (
    <FrontLetterPaperForModeContext value={{ frontLetterPaper }}>{children}</FrontLetterPaperForModeContext>
  );
}
