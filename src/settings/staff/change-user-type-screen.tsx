import { useMutation } from '@apollo/client/react';
import { useNavigation } from 'expo-router';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { graphql } from '@/frame/data/graphql';
import { replaceStack } from '@/frame/routing/replace-stack';
import { UserTypePage } from '@/frame/user-type/user-type-page';

const updateUserTypeMutation = graphql(`
  mutation UpdateUserType($userType: Int!) {
    updateUserType(userType: $userType) {
      id
      userType
      nickname
      communityGroup {
        id
        name
      }
    }
  }
`);

const openTabs = () => replaceStack('/(authenticated)/(tabs)');

/** Staff can see the app as any kind of user. */
export function ChangeUserTypeScreen() {
  const [updateUserType] = useMutation(updateUserTypeMutation);
  const navigation = useNavigation();
  // Whoever has cancelled meanwhile may be on another screen.
  const openTabsFromHere = () => {
    if (navigation.isFocused()) openTabs();
  };
  return (
    <UserTypePage
      save={(userType) => updateUserType({ variables: { userType } })}
      handlers={{
        NOT_AUTHENTICATED_ERROR: () => AlertDialog.warning({ title: '회사 이메일로 로그인해주세요.' }),
      }}
      onSaved={openTabsFromHere}
      onCancel={openTabs}
    />
  );
}
