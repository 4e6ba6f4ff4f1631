import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';

/** Tells suspended people why they can't cheer. */
export function useTellSuspended() {
  const { t } = useTranslation();
  return () => AlertDialog.warning({ title: t('활동 정지 중에는 응원할 수 없어요.') });
}
