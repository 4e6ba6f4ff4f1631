/*
 * Decides whether a user may write to a celebrity, and opens the writing screen if so. The checks
 * that need no request come first: the user type, then suspension. After them the server is asked
 * about the last message, and the profile gate has the final word before the screen opens. A
 * single check runs at a time, and the chosen id waits in a ref until the gate lets the user
 * through.
 */
import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from 'expo-router';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { graphql } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCurrentUser } from '@/frame/session/current-user';
import { useCheckIfUserSuspended } from '@/frame/suspension/use-check-if-user-suspended';
import type { UserType } from '@/frame/user-type/user-type';

import { useProfileGate } from '../profile/use-profile-gate';

import { useTellSuspended } from './use-tell-suspended';

const checkCheerMessageWrittenQuery = graphql(`
  query CheckCheerMessageWritten($celebrityId: Int!) {
    checkCheerMessageWritten(celebrityId: $celebrityId)
  }
`);

/**
 * Opens the writer for those who may write to a celebrity now, and tells the others why they may not. `sheets` has to
 * stand somewhere on the screen.
 */
export function useWriteCheerMessage(userTypes: readonly UserType[]) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const navigation = useNavigation();
  const openScreen = useOpenScreen();
  const userType = useCurrentUser()?.userType;
  const isSuspended = useCheckIfUserSuspended();
  const tellSuspended = useTellSuspended();
  const { run, isBusy } = useOneAtATime();
  // The gate's callback may run long after the press, so it reads the id from here at that moment.
  // The 0 is replaced before `pass` can be called.
  const chosenId = useRef(0);

  const { pass, sheets } = useProfileGate(() =>
    openScreen({ pathname: '/cheer/celebrities/[id]/create', params: { id: String(chosenId.current) } }),
  );

  const check = async (celebrityId: number) => {
    chosenId.current = celebrityId;
    const { data } = await client.query({
      query: checkCheerMessageWrittenQuery,
      variables: { celebrityId },
      // Only the server knows, and what it said before an hour may be over.
      fetchPolicy: 'network-only',
    });
    // The user may have gone to another screen while the server was answering. Then neither the
    // warning nor the writer should appear there.
    if (!navigation.isFocused()) return;
    if (data?.checkCheerMessageWritten) {
      AlertDialog.warning({ title: t('응원 메시지는 1시간에 한 번만 작성할 수 있어요!') });
    } else pass();
  };

  const write = (celebrityId: number) => {
    // Without a current user the type is undefined, which matches no entry, so that case gets this
    // warning too.
    if (!userTypes.some((type) => type === userType)) {
      return AlertDialog.warning({ title: t('연예인 팬 사용자분만 응원 메시지를 작성할 수 있어요!') });
    }
    if (isSuspended) return tellSuspended();
    // A failed request ends up in this `catch`. The promise isn't returned, so callers of `write`
    // can't wait for the check and follow `isChecking` instead.
    void run(() => check(celebrityId)).catch(() =>
      AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') }),
    );
  };
  return { write, isChecking: isBusy, sheets };
}
