/*
 * Shows the signed-in person's type and address, and lets them sign out or delete the account. The
 * rows read the user from `useCurrentUser` themselves, so the screen passes them nothing. Signing
 * out and deleting both ask through an alert first, and a successful deletion ends in the same
 * `leave` as signing out. Because the server's answer comes later, the deletion guards against a
 * second confirmation and against a change of user in between.
 */
import { useMutation } from '@apollo/client/react';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Alert } from '@/device/alert';
import { AppleLogo } from '@/design/art/apple-logo';
import { GoogleLogo } from '@/design/art/google-logo';
import { TextButton, TextButtonText } from '@/design/button/text-button';
import {
  List,
  ListBody,
  ListDivider,
  ListRightChevronIcon,
  ListRightText,
  ListTitle,
} from '@/design/list/list';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { rememberUser } from '@/frame/session/auth-token-store';
import { useCurrentUser } from '@/frame/session/current-user';
import { logout } from '@/frame/session/logout';
import { isUserType, UserTypeLabelMap } from '@/frame/user-type/user-type';

export const deleteUserMutation = graphql(`
  mutation DeleteUser {
    deleteUser {
      id
    }
  }
`);

export function MyAccountScreen() {
  usePageView(LogEvent.pv.myAccount);
  const { t } = useTranslation();
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <PushedAppBar title={t('내 계정')} />
      <CustomScrollView>
        <UserTypeListItem />
        <EmailListItem />
        <LogoutListItem />
        <DeleteAccount />
      </CustomScrollView>
    </SafeAreaViewFixed>
  );
}

function UserTypeListItem() {
  const { t } = useTranslation();
  // Undefined while there is no user. The row then shows 'NULL', as it does for a type that
  // `isUserType` doesn't know, and never looks such a value up in the label map.
  const userType = useCurrentUser()?.userType;
  return (
    <List>
      <ListBody>
        <ListTitle>{t('사용자 유형')}</ListTitle>
      </ListBody>
      <ListRightText>{isUserType(userType) ? t(UserTypeLabelMap[userType]) : 'NULL'}</ListRightText>
      <ListDivider />
    </List>
  );
}

function EmailListItem() {
  const { t } = useTranslation();
  // Without a user, or with another provider, no logo is drawn; a null address leaves its text
  // empty, but the row stays.
  const user = useCurrentUser();
  return (
    <List>
      <ListTitle>{t('이메일')}</ListTitle>
      {/* A long address is cut, not its title. */}
      <View className="flex-1 flex-row items-center justify-end gap-1">
        {user?.authProvider === 'GOOGLE' && <GoogleLogo label="Google" />}
        {user?.authProvider === 'APPLE' && <AppleLogo label="Apple" />}
        <ListRightText numberOfLines={1} className="shrink">
          {user?.email}
        </ListRightText>
      </View>
      <ListDivider />
    </List>
  );
}

// The session ends on this device even when the server can't be told, or no longer knows the account.
const leave = () => void logout().catch(() => undefined);

function LogoutListItem() {
  const { t } = useTranslation();
  // The cancelling button has no handler, so pressing it just closes the dialog.
  const ask = () =>
    Alert.alert(t('알림'), t('로그아웃하시겠습니까?'), [
      { text: t('취소') },
      { text: t('확인'), onPress: leave },
    ]);
  return (
    <List onPress={ask}>
      <ListBody>
        <ListTitle>{t('로그아웃')}</ListTitle>
      </ListBody>
      <ListRightChevronIcon />
      <ListDivider />
    </List>
  );
}

function DeleteAccount() {
  const { t } = useTranslation();
  const handleError = useCreateMutationErrorHandler();
  // `loading` reaches the button only with the next render, too late for a dialog that is already
  // open; the ref below covers that gap.
  const [deleteUser, { loading }] = useMutation(deleteUserMutation);
  // Two quick presses ask twice, and both may be confirmed.
  const isUnderWay = useRef(false);

  const remove = async () => {
    // Checked and set before the first `await`, so no second confirmation can slip in between.
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    // Taken before the request, so that the answer can be matched with the person who asked. If
    // they have left meanwhile, whoever is signed in now is neither signed out nor shown the
    // error.
    const hasLeft = rememberUser();
    try {
      await deleteUser();
      // `leave` isn't awaited and swallows its own failure, so a failed sign-out can't land in the
      // `catch` and be reported as a failed deletion.
      if (!hasLeft()) leave();
    } catch (error) {
      if (!hasLeft()) handleError(error as Error);
      // Released only after a failure, whoever is signed in, so that a retry is possible. After a
      // success it stays set, and a second dialog confirmed late does nothing.
      isUnderWay.current = false;
    }
  };
  const ask = () =>
    Alert.alert(`🚨${t('알림')}🚨`, t('정말 계정을 삭제하시겠습니까?'), [
      { text: t('취소') },
      { text: t('확인'), onPress: () => void remove() },
    ]);

  return (
    <TextButton variant="tertiary" size="xs" className="mr-2 mt-8 self-end" isLoading={loading} onPress={ask}>
      <TextButtonText className="font-regular underline">{t('계정 삭제')}</TextButtonText>
    </TextButton>
  );
}
