import { useMutation } from '@apollo/client/react';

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
  return (
    <UserTypePage
      save={(userType) => updateUserType({ variables: { userType } })}
      handlers={{
        NOT_AUTHENTICATED_ERROR: () => AlertDialog.warning({ title: '회사 이메일로 로그인해주세요.' }),
      }}
      onSaved={openTabs}
      onCancel={openTabs}
    />
  );
}
