import { useTranslation } from 'react-i18next';

import { AdmobUnitIds } from '@/frame/ads/unit-ids';
import { useRewardAction } from '@/frame/ads/use-reward-action';

/** Copies a celebrity's soldier for a watched ad. The first soldier costs none. */
export function useCopySoldierAd(copy: () => void, { isFirst }: { isFirst: boolean }) {
  const { t } = useTranslation();
  return useRewardAction(
    AdmobUnitIds.reward.celebrityProfileDownload,
    copy,
    {
      title: t('셀럽의 군인 프로필 복사'),
      message: t('광고를 보고 셀럽의 군인 프로필을 추가해 보세요!'),
    },
    { skip: isFirst },
  );
}
