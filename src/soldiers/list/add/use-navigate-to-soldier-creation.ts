/*
 * Checks the number of soldiers on a press, then starts the creation flow or warns that the list
 * is full.
 */
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { MAX_SOLDIERS_PER_USER } from '@/soldiers/records/max-soldiers';
import { useOpenSoldierCreation } from '@/soldiers/records/use-open-soldier-creation';

import { useSoldierListContext } from '../stores';

/** Opens the form of a new soldier while there is room for one more. */
export function useNavigateToSoldierCreation(afterNavigate?: () => void) {
  const { t } = useTranslation();
  const { length } = useSoldierListContext();
  const { isLoading, execute } = useOpenSoldierCreation({ isFirst: length === 0, onOpened: afterNavigate });
  const navigate = () => {
    // One below the limit still passes, the limit itself does not. The number in the warning is
    // plain text and has to follow the constant.
    if (length < MAX_SOLDIERS_PER_USER) execute();
    else AlertDialog.warning({ title: t('군인은 최대 12명까지 추가 가능해요!') });
  };
  return { navigate, isLoading };
}
