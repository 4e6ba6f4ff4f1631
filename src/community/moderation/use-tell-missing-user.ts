import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';

export function useTellMissingUser() {
  const { t } = useTranslation();
  return () => AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
}
