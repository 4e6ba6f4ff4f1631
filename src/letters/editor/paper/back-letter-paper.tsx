/*
 * Draws the back of the sheet, with the letter's own papers while writing and the ones being tried
 * while decorating.
 */
import { BackLetterPaperFace } from '../../papers/back-letter-paper-composite-bg';
import { useBackLetterPaper, useFrontLetterPaperId } from '../decorate/temp-store';
import { useEditModeFormValue } from '../form/edit-mode-form';
import { useFrontLetterPaper } from '../front-letter-paper-list-data';
import { useMode } from '../mode-store';

export function BackLetterPaper() {
  const isWriting = useMode() === 'edit';
  // Both pairs are read in either mode, since hooks must run in the same order at each render.
  const own = {
    frontId: useEditModeFormValue('frontLetterPaperId'),
    back: useEditModeFormValue('backLetterPaper'),
  };
  const tried = { frontId: useFrontLetterPaperId(), back: useBackLetterPaper() };
  const { frontId, back } = isWriting ? own : tried;
  // A preset is looked up among the backs of the current front alone: if the front offers 1 and 2,
  // a back with id 9 finds no paper.
  const offered = useFrontLetterPaper(frontId)?.letterPaperMaps.map((map) => map.letterBackPaper);
  return back?.type === 'custom' ? (
    <BackLetterPaperFace photo={back.uri} paper={null} />
  ) : (
    <BackLetterPaperFace photo={null} paper={offered?.find((paper) => paper.id === back?.id)} />
  );
}
