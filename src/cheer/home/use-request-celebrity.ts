import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCurrentUser } from '@/frame/session/current-user';
import { UserType } from '@/frame/user-type/user-type';

import { useProfileGate } from '../profile/use-profile-gate';

/** Opens the request for a new celebrity, with a category chosen in advance, for those who may send one. */
export function useRequestCelebrity(categoryId: number | null = null) {
  const { t } = useTranslation();
  const userType = useCurrentUser()?.userType;
  const openScreen = useOpenScreen();
  const { pass, sheets } = useProfileGate(() =>
    openScreen({
      pathname: '/cheer/celebrity-request',
      params: categoryId === null ? {} : { id: String(categoryId) },
    }),
  );
  return {
    requestCelebrity: () => {
      if (userType === UserType.팬 || userType === UserType.곰신) pass();
      else AlertDialog.warning({ title: t('연예인 팬 사용자분만 셀럽을 등록할 수 있어요!') });
    },
    sheets,
  };
}
