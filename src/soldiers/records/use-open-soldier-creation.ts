import { useTranslation } from 'react-i18next';

import { AdmobUnitIds } from '@/frame/ads/unit-ids';
import { useRewardAction } from '@/frame/ads/use-reward-action';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

interface Options {
  /** The first soldier costs no ad. */
  isFirst: boolean;
  onOpened?: (() => void) | undefined;
}

/** Opens the form of a new soldier for a watched ad. */
export function useOpenSoldierCreation({ isFirst, onOpened }: Options) {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  return useRewardAction(
    AdmobUnitIds.reward.soldierAdd,
    () => {
      openScreen('/soldiers/create');
      onOpened?.();
    },
    { title: t('군인 추가하기'), message: t('광고를 보고 군인을 추가하세요!') },
    { skip: isFirst },
  );
}
