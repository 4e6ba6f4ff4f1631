import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { AdmobUnitIds } from '@/frame/ads/unit-ids';
import { useRewardAction } from '@/frame/ads/use-reward-action';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { MAX_SOLDIERS_PER_USER } from '@/soldiers/records/max-soldiers';

import { useSoldierListContext } from '../stores';

/** Opens the form of a new soldier: for an ad, unless it is the first. */
export function useNavigateToSoldierCreation(afterNavigate?: () => void) {
  const { t } = useTranslation();
  const { length } = useSoldierListContext();
  const openScreen = useOpenScreen();
  const { isLoading, execute } = useRewardAction(
    AdmobUnitIds.reward.soldierAdd,
    () => {
      openScreen('/soldiers/create');
      afterNavigate?.();
    },
    { title: t('군인 추가하기'), message: t('광고를 보고 군인을 추가하세요!') },
    { skip: length === 0 },
  );
  const navigate = () => {
    if (length < MAX_SOLDIERS_PER_USER) execute();
    else AlertDialog.warning({ title: t('군인은 최대 12명까지 추가 가능해요!') });
  };
  return { navigate, isLoading };
}
