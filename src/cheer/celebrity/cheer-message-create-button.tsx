import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FloatingWriteButton } from '@/design/floating-write-button';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { graphql } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCurrentUser } from '@/frame/session/current-user';
import { useCheckIfUserSuspended } from '@/frame/suspension/use-check-if-user-suspended';
import { UserType } from '@/frame/user-type/user-type';

import { useProfileGate } from '../profile/use-profile-gate';

const checkCheerMessageWrittenQuery = graphql(`
  query CheckCheerMessageWritten($celebrityId: Int!) {
    checkCheerMessageWritten(celebrityId: $celebrityId)
  }
`);

/** Opens the writer for those who may write now, and tells the others why they may not. */
export function CheerMessageCreateButtonContainer({ celebrityId }: { celebrityId: number }) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const openScreen = useOpenScreen();
  const user = useCurrentUser();
  const isSuspended = useCheckIfUserSuspended();
  const [isChecking, setIsChecking] = useState(false);
  // A second press can come before the button is drawn as busy.
  const isLocked = useRef(false);

  const gate = useProfileGate(() =>
    openScreen({ pathname: '/cheer/celebrities/[id]/create', params: { id: String(celebrityId) } }),
  );

  const check = async () => {
    const { data } = await client.query({
      query: checkCheerMessageWrittenQuery,
      variables: { celebrityId },
      // Only the server knows, and what it said before an hour may be over.
      fetchPolicy: 'network-only',
    });
    if (!navigation.isFocused()) return;
    if (data?.checkCheerMessageWritten) {
      AlertDialog.warning({ title: t('응원 메시지는 1시간에 한 번만 작성할 수 있어요!') });
    } else gate.pass();
  };

  const press = () => {
    if (isLocked.current) return;
    void logEvent(LogEvent.cl.cheerWriteButton);
    if (user?.userType !== UserType.팬 && user?.userType !== UserType.곰신) {
      return AlertDialog.warning({ title: t('연예인 팬 사용자분만 응원 메시지를 작성할 수 있어요!') });
    }
    if (isSuspended) {
      return AlertDialog.warning({ title: t('활동 정지 중에는 응원할 수 없어요.') });
    }
    isLocked.current = true;
    setIsChecking(true);
    check()
      .catch(() => AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') }))
      .finally(() => {
        isLocked.current = false;
        setIsChecking(false);
      });
  };
  return (
    <>
      <FloatingWriteButton
        label={t('응원하기')}
        isLoading={isChecking}
        bottomInset={bottom}
        onPress={press}
      />
      {gate.sheets}
    </>
  );
}
