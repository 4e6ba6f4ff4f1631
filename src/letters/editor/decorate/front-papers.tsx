/*
 * Offers the front papers and puts the pressed one on trial, along with a back to match. The
 * letter itself changes when the header saves.
 */
import { Image } from '@/design/image';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';

import {
  defaultBackOf,
  type OfferedFrontPaper,
  useFrontLetterPaperListDataContext,
} from '../front-letter-paper-list-data';

import { PaperRow, PaperTile } from './paper-tile';
import { useBackLetterPaper, useDecorateModeTempActions, useFrontLetterPaperId } from './temp-store';

export function FrontPapers() {
  const papers = useFrontLetterPaperListDataContext();
  const chosenId = useFrontLetterPaperId();
  const back = useBackLetterPaper();
  const { setFrontLetterPaperId, setBackLetterPaper } = useDecorateModeTempActions();

  // The presets for the back depend on the front, so a new front brings its own default back, even
  // over a preset picked by hand. A photo belongs to no front and stays.
  const choose = (paper: OfferedFrontPaper) => {
    void logEvent(LogEvent.cl.letterPaperFront, { letter_paper_id: paper.id });
    setFrontLetterPaperId(paper.id);
    if (back?.type !== 'custom') setBackLetterPaper(defaultBackOf(paper));
  };
  return (
    <PaperRow>
      {papers.map((paper, index) => (
        <PaperTile
          key={paper.id}
          label={`앞면 ${index + 1}`}
          isSelected={paper.id === chosenId}
          onPress={() => choose(paper)}
        >
          <Image
            source={paper.patternImageUrl}
            allowDownscaling={false}
            style={{ flex: 1, backgroundColor: paper.backgroundColor }}
          />
        </PaperTile>
      ))}
    </PaperRow>
  );
}
