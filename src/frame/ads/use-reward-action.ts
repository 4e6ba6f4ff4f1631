/*
 * Puts a rewarded ad in front of an action: `execute` asks through an alert, confirming plays the
 * ad, and the action runs when the watched ad has closed, or at once when there is no ad to wait
 * for.
 */
import { useTranslation } from 'react-i18next';

import { Alert } from '@/device/alert';

import { useRewardedAd } from './use-rewarded-ad';

const LOAD_LIMIT_MS = 5000;

interface AlertTexts {
  title: string;
  message: string;
}

/** Lets the action run for a watched ad. Nobody is held up where no ad can be had. */
export function useRewardAction(
  adUnitId: string,
  action: () => void,
  { title, message }: AlertTexts,
  { skip = false }: { skip?: boolean } = {},
) {
  const { t } = useTranslation();
  const { isLoading, isRewardedAdSkip, showRewardedAd } = useRewardedAd({
    adUnitId,
    onRewardEarned: action,
    loadLimit: LOAD_LIMIT_MS,
    skip,
  });

  const play = async () => {
    // True leaves the action to `onRewardEarned`, so an ad closed too early runs nothing; false
    // means that no ad was shown, and the action runs here.
    if (!(await showRewardedAd())) action();
  };

  return {
    isLoading,
    execute: () => {
      if (isLoading) return;
      if (isRewardedAdSkip) return action();
      Alert.alert(title, message, [
        { text: t('취소'), style: 'cancel' },
        { text: t('확인'), onPress: play },
      ]);
    },
  };
}
