/*
 * Offers the backs for a letter: a tile for a photo of one's own, then the presets that belong to
 * the front now on trial. A press changes the trial store and not the letter, which takes the
 * choice when the header saves it.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { Text } from '@/design/text/text';
import { pickPhoto } from '@/device/photo-picker';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';

import { BackLetterPaperCompositeBg } from '../../papers/back-letter-paper-composite-bg';
import { useFrontLetterPaper } from '../front-letter-paper-list-data';

import { PaperRow, PaperTile } from './paper-tile';
import { PictureColorIcon } from './picture-color-icon';
import { useBackLetterPaper, useDecorateModeTempActions, useFrontLetterPaperId } from './temp-store';

// Backs are reported under the name of the fronts.
const logChoice = (id: number | 'custom') =>
  void logEvent(LogEvent.cl.letterPaperFront, { letter_paper_id: id });

/**
 * The presets follow the front on trial, so choosing another front changes this row. While that
 * front is not found in the list, the photo tile stands alone. A preset is marked by its paper id,
 * and a photo marks none of them.
 */
export function BackPapers() {
  const front = useFrontLetterPaper(useFrontLetterPaperId());
  const choice = useBackLetterPaper();
  const { setBackLetterPaper } = useDecorateModeTempActions();
  return (
    <PaperRow>
      <OwnPhotoTile />
      {front?.letterPaperMaps.map(({ id: mapId, letterBackPaper: paper }, index) => (
        <PaperTile
          key={mapId}
          label={`뒷면 ${index + 1}`}
          isSelected={choice?.type === 'preset' && choice.id === paper.id}
          onPress={() => {
            logChoice(paper.id);
            setBackLetterPaper({ type: 'preset', id: paper.id });
          }}
        >
          <BackLetterPaperCompositeBg
            size="sm"
            backgroundColor={paper.backgroundColor}
            backgroundImageSource={paper.backgroundImageUrl}
            patternOrCustomImageSource={paper.patternImageUrl}
            centerImageSource={paper.centerImageUrl}
          />
        </PaperTile>
      ))}
    </PaperRow>
  );
}

function OwnPhotoTile() {
  const { t } = useTranslation();
  const { setBackLetterPaper } = useDecorateModeTempActions();

  const pick = async () => {
    // Logged before the picker opens, so a press counts even if no photo is taken.
    logChoice('custom');
    // Two empty results are kept apart: a failure becomes null and brings the warning, while
    // undefined ends quietly. Both leave the back chosen so far untouched.
    const uri = await pickPhoto().catch(() => null);
    if (uri === undefined) return;
    if (uri === null) AlertDialog.warning({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
    else setBackLetterPaper({ type: 'custom', uri });
  };
  return (
    <PaperTile label="사진 올리기" onPress={() => void pick()}>
      <View className="flex-1 items-center justify-center gap-2 bg-semantic-background-alternative">
        <PictureColorIcon />
        <Text className="text-label2 text-semantic-text-alternative">사진 올리기</Text>
      </View>
    </PaperTile>
  );
}
