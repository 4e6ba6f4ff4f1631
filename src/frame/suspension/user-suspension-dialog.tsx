import { useTranslation } from 'react-i18next';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { formatyyyyMMddInKorean } from '@/design/date/formats';
import {
  Dialog,
  DialogBody,
  DialogBodyText,
  DialogContent,
  DialogFooter,
  DialogHeader,
  DialogHeaderText,
} from '@/design/dialog';
import { Placeholder } from '@/design/placeholder';
import { Text } from '@/design/text/text';
import type { Translate } from '@/translations/korean-text';

import { graphql } from '../data/graphql';
import { useCustomQuery } from '../data/use-custom-query';
import { useCurrentUser } from '../session/current-user';

import { penaltyReasonTypeDescriptionMap } from './penalty-reasons';
import {
  useIsUserSuspensionDialogOpen,
  useUserSuspensionDialogActions,
} from './user-suspension-dialog-store';
import { useUserSuspensionActions } from './user-suspension-store';

const getUserQuery = graphql(`
  query GetUser {
    user {
      id
      adminSuspensionLog {
        reasonType
      }
    }
  }
`);

/** Tells a suspended user until when, and why. */
export function UserSuspensionDialog() {
  const { t } = useTranslation();
  const isOpen = useIsUserSuspensionDialogOpen();
  const { setIsUserSuspensionDialogOpen } = useUserSuspensionDialogActions();
  const { confirm } = useUserSuspensionActions();
  const suspensionEndDate = useCurrentUser()?.suspensionEndDate;
  const close = () => {
    setIsUserSuspensionDialogOpen(false);
    confirm();
  };

  return (
    <Dialog open={isOpen}>
      <DialogContent>
        <DialogHeader>
          <DialogHeaderText>{t('커뮤니티 활동 정지되었습니다.')}</DialogHeaderText>
        </DialogHeader>
        <DialogBody variant="text" className="gap-2">
          <DialogBodyText className="font-semibold">{suspensionEndText(suspensionEndDate, t)}</DialogBodyText>
          <DialogBodyText>
            {t('활동 정지가 해제되기 전까지 커뮤니티, 응원하기 등 참여형 기능 사용이 제한됩니다.')}
          </DialogBodyText>
          <UserSuspensionDialogReasonText />
        </DialogBody>
        <DialogFooter orientation="horizontal">
          <SolidButton size="xl" className="flex-1" onPress={close}>
            <SolidButtonText>{t('네, 확인했어요')}</SolidButtonText>
          </SolidButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

/** An administrator writes "without end" as a date in this year. */
const ENDLESS_YEAR = 2999;

export function suspensionEndText(end: string | null | undefined, t: Translate) {
  if (!end) return '';
  const date = new Date(end);
  if (date.getUTCFullYear() === ENDLESS_YEAR) return `(${t('무기한')})`;
  const isInKorea = Intl.DateTimeFormat().resolvedOptions().timeZone === 'Asia/Seoul';
  return `(${isInKorea ? formatyyyyMMddInKorean(date) : date.toLocaleString()} ${t('해제 예정')})`;
}

export function UserSuspensionDialogReasonText() {
  const { t } = useTranslation();
  const { data, loading } = useCustomQuery(getUserQuery);
  if (loading) return <Placeholder.Square width={128} height={24} />;

  const reasonType = data?.user?.adminSuspensionLog?.reasonType;
  const reason =
    reasonType && (penaltyReasonTypeDescriptionMap[reasonType] ?? penaltyReasonTypeDescriptionMap['OTHER']);
  return (
    <Text className="font-semibold text-title3">
      {reason ? `${t('정지 사유')}: ${t(reason)}` : t('오류가 발생했습니다.')}
    </Text>
  );
}
