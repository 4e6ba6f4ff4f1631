import { useMutation } from '@apollo/client/react';
import { router } from 'expo-router';
import { useEffect, useState } from 'react';

import { LogEvent, logEvent } from '../analytics/log-event';
import { usePageView } from '../analytics/use-page-view';
import { graphql } from '../data/graphql';
import { whenMigrated } from '../migration/migration-state-store';
import { replaceStack } from '../routing/replace-stack';
import { useCurrentUser } from '../session/current-user';

import { useHasVisitedActions } from './has-visited-store';
import type { UserType } from './user-type';
import { UserTypePage } from './user-type-page';

const updateInitialUserMutation = graphql(`
  mutation UpdateInitialUser($userType: Int!) {
    updateInitialUser(userType: $userType) {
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

const HOME = '/(authenticated)/(tabs)';

/** A new account chooses once what it is; tabs and features follow from it. */
export function SelectUserTypeScreen() {
  const hasType = useCurrentUser()?.userType != null;
  // The choice made here is known before the page has done with it.
  const [isSent, setIsSent] = useState(false);
  const isDone = hasType && !isSent;
  useEffect(() => {
    if (isDone) router.dismissTo(HOME);
  }, [isDone]);
  return isDone ? null : <UserTypeChoice onSent={setIsSent} />;
}

function UserTypeChoice({ onSent }: { onSent: (isSent: boolean) => void }) {
  usePageView(LogEvent.pv.updateUserType);
  const { visitSelectUserTypeScreen } = useHasVisitedActions();
  useEffect(visitSelectUserTypeScreen, [visitSelectUserTypeScreen]);
  const [updateInitialUser] = useMutation(updateInitialUserMutation);

  const save = async (userType: UserType) => {
    void logEvent(LogEvent.cl.compUpdateUserType, { userType });
    onSent(true);
    try {
      await updateInitialUser({ variables: { userType } });
    } catch (error) {
      onSent(false);
      throw error;
    }
    // Home, and the user's record that the page asks for next, would miss what the former app's records bring.
    await whenMigrated();
  };
  return <UserTypePage save={save} onSaved={() => replaceStack(HOME)} />;
}
