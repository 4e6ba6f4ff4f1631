/*
 * Shows the login page and runs the sign-in with Google. A press first gets an identity token from
 * Google, possibly after the user has picked an account in an action sheet, and then hands it to
 * the login mutation hook. A cancelled attempt ends silently, while every other failure ends in
 * the same alert.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Alert } from '@/device/alert';
import { signInWithGoogle } from '@/device/google-sign-in';
import { useActionSheet } from '@/design/action-sheet';
import { SubAppBar } from '@/design/app-bar/sub-app-bar';
import { AppIcon } from '@/design/art/app-icon';
import { GoogleLogo } from '@/design/art/google-logo';
import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text, TextClassContext } from '@/design/text/text';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import type { KoreanText } from '@/translations/korean-text';

import { LogEvent, logEvent } from '../analytics/log-event';
import { usePageView } from '../analytics/use-page-view';
import { PRIVACY_URL, TERMS_URL } from '../browser/legal-pages';
import { openBrowser } from '../browser/open-browser';
import { BackButton } from '../routing/back-button';

import { useLogin } from './use-login';

export function LoginScreen() {
  usePageView(LogEvent.pv.login);
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <SubAppBar>
        <BackButton />
      </SubAppBar>
      <LoginCover />
      <View className="mx-4 gap-4 pb-6">
        <GoogleLoginButton />
        <TermsAndPrivacy />
      </View>
    </SafeAreaViewFixed>
  );
}

/**
 * The cover takes all the height that is left, which keeps the button and the terms at the bottom.
 */
function LoginCover() {
  const { t } = useTranslation();
  return (
    <View className="flex-1 items-center justify-center">
      <AppIcon size={60} />
      <Text className="mt-4 text-semantic-text-neutral text-title3">{t('당신의 군생활 파트너')}</Text>
      <Text role="heading" className="font-semibold text-headline1 text-semantic-text-primary">
        {t('브람벨트')}
      </Text>
    </View>
  );
}

function GoogleLoginButton() {
  const { t } = useTranslation();
  const [login, { loading }] = useLogin('GOOGLE');
  // The loading flag belongs to the login alone and says nothing of Google's step before it, so
  // run wraps the whole press.
  const { run } = useOneAtATime();
  const showActions = useActionSheet();

  // Turns the sheet's callback into a promise. The closing entry comes after the accounts: with
  // two of them it has index 2, where accounts holds nothing, so closing gives undefined just as a
  // missing index does.
  const chooseAccount = (accounts: string[]) =>
    new Promise<string | undefined>((resolve) =>
      showActions({ options: [...accounts, '닫기'], cancelButtonIndex: accounts.length }, (index) =>
        resolve(index === undefined ? undefined : accounts[index]),
      ),
    );

  const press = async () => {
    void logEvent(LogEvent.cl.loginGoogle);
    try {
      const answer = await signInWithGoogle(chooseAccount);
      if (answer.isCancelled) return;
      // An answer without a token is no cancellation, so it is thrown into the catch below and the
      // user gets the alert.
      if (!answer.idToken) throw new Error('No identity token');
      // Without the await, a rejected login would slip past the catch.
      await login(answer.idToken);
    } catch {
      Alert.alert(t('구글 로그인에 문제가 생겼습니다. 잠시 후 다시 시도해주세요.'));
    }
  };

  return (
    <OutlineButton size="xl" variant="tertiary" isLoading={loading} onPress={() => void run(press)}>
      <GoogleLogo size={16} />
      <OutlineButtonText className="font-semibold text-title3">
        {t('{{service}}로 계속하기', { service: 'Google' })}
      </OutlineButtonText>
    </OutlineButton>
  );
}

/**
 * The class reaches the texts inside through the context. The explicit space is needed because JSX
 * drops the line break between the two links.
 */
function TermsAndPrivacy() {
  return (
    <TextClassContext value="text-caption1 text-semantic-text-neutral">
      <Text className="text-center">
        계속 진행하시면 <PageLink title="이용약관" url={TERMS_URL.ko} />과{' '}
        <PageLink title="개인정보 처리방침" url={PRIVACY_URL.ko} />에 동의하신 것으로 간주됩니다.
      </Text>
    </TextClassContext>
  );
}

function PageLink({ title, url }: { title: KoreanText; url: string }) {
  const { t } = useTranslation();
  return (
    <Text role="link" className="font-semibold underline" onPress={() => void openBrowser({ url })}>
      {t(title)}
    </Text>
  );
}
