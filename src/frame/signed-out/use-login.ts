import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';

import { graphql } from '../data/graphql';
import { useCreateMutationErrorHandler } from '../errors/handlers';
import { replaceStack } from '../routing/replace-stack';
import { isSignedIn, useAuthTokenActions } from '../session/auth-token-store';
import { currentUserFragment } from '../session/current-user-documents';

const loginV2Mutation = graphql(
  `
    mutation LoginV2($data: SignupInput!) {
      loginV2(data: $data) {
        accessToken
        refreshToken
        user {
          id
          ...CurrentUserFragment
        }
      }
    }
  `,
  [currentUserFragment],
);

/** Signs in with the identity token of a provider. */
export function useLogin(authProvider: 'GOOGLE' | 'APPLE') {
  const { t } = useTranslation();
  const [loading, setLoading] = useState(false);
  const { initializeSession } = useAuthTokenActions();
  const [loginV2] = useMutation(loginV2Mutation);
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      EMAIL_ALREADY_SIGNUP_ERROR: () =>
        AlertDialog.warning({ title: t('다른 소셜 로그인으로 가입된 이메일 입니다.') }),
    },
  });

  const login = async (token: string) => {
    setLoading(true);
    try {
      const { data } = await loginV2({ variables: { data: { authProvider, token } } });
      // Whoever tried twice on a slow network is signed in by now: another account would meet the first one's data.
      if (isSignedIn()) return;
      if (data && initializeSession(data.loginV2).isSuccess) {
        // The button stays busy while the page goes.
        replaceStack('/(authenticated)/(tabs)');
        return;
      }
      AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
    } catch (error) {
      handleError(error as Error);
    }
    setLoading(false);
  };

  return [login, { loading }] as const;
}
