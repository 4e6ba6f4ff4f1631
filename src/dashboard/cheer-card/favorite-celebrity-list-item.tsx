/*
 * Draws one favourite as a row that opens the celebrity's screen, with a cheer button at its
 * right. The button reads the cooldown of this celebrity: when nothing is left of it, a press
 * calls onCheer, and until then a ring counts down and a press tells the wait in a toast.
 */
import { useTranslation } from 'react-i18next';

import {
  CelebrityListItemDivider,
  CelebrityListItemRight,
  CelebrityListItemRightIconButton,
} from '@/cheer/celebrity-list-item';
import { Toast } from '@/design/toast/toast';
import { useLanguage } from '@/frame/languages/use-language';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { CelebrityRow } from './celebrity-row';
import { getTimeUnitLabel, useGetCheerMessageRemainingTime } from './cheer-cooldown';
import { CheerTimerColorIcon } from './cheer-timer-color-icon';
import type { ListedCelebrity } from './documents';
import { RemainingTimeProgressBar } from './remaining-time-progress-bar';

interface FavoriteCelebrityListItemProps {
  data: ListedCelebrity;
  /**
   * Decided by the list, because a row does not know whether another one follows it.
   */
  isDivider: boolean;
  onCheer: () => void;
}

export function FavoriteCelebrityListItem({ data, isDivider, onCheer }: FavoriteCelebrityListItemProps) {
  const openScreen = useOpenScreen();
  const openCelebrity = () =>
    openScreen({ pathname: '/cheer/celebrities/[id]', params: { id: String(data.id) } });
  return (
    <CelebrityRow data={data} className="mx-3 px-1" onPress={openCelebrity}>
      <CelebrityListItemRight>
        <CheerButton celebrityId={data.id} onCheer={onCheer} />
      </CelebrityListItemRight>
      {isDivider && <CelebrityListItemDivider />}
    </CelebrityRow>
  );
}

function CheerButton({ celebrityId, onCheer }: { celebrityId: number; onCheer: () => void }) {
  const { t } = useTranslation();
  const { activeLanguage } = useLanguage();
  // The list has numeric ids while the cooldown is looked up by string, hence the conversion.
  const { remainingTime, timeUnit } = useGetCheerMessageRemainingTime({ celebrityId: String(celebrityId) });
  // The hook rounds up, so a running cooldown does not reach 0 early: with 400 ms left it still
  // gives 1 second.
  if (remainingTime === 0) {
    return (
      <CelebrityListItemRightIconButton aria-label={t('응원하기')} onPress={onCheer}>
        <CheerTimerColorIcon />
      </CelebrityListItemRightIconButton>
    );
  }
  // The time is the one of the last render, so the toast names the same number as the ring. The
  // unit is put into the interface's language just for the text.
  const tellTime = () =>
    Toast.show({
      description: t('{{time}}{{timeUnit}} 후에 응원할 수 있어요\n잠시 후 다시 눌러주세요!', {
        time: remainingTime,
        timeUnit: getTimeUnitLabel(timeUnit, activeLanguage),
      }),
    });
  return (
    <CelebrityListItemRightIconButton onPress={tellTime}>
      <RemainingTimeProgressBar remainingTime={remainingTime} timeUnit={timeUnit} />
    </CelebrityListItemRightIconButton>
  );
}
