import { useMutation } from '@apollo/client/react';
import { zodResolver } from '@hookform/resolvers/zod';
import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { z } from 'zod';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { BottomButtonsContainer } from '@/design/bottom-buttons-container';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { Form, FormField } from '@/design/form/form';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { Text } from '@/design/text/text';

import { LogEvent, logEvent } from '../analytics/log-event';
import { usePageView } from '../analytics/use-page-view';
import { graphql } from '../data/graphql';
import { useCreateMutationErrorHandler } from '../errors/handlers';
import { replaceStack } from '../routing/replace-stack';
import { useAuthTokenActions } from '../session/auth-token-store';
import { useCurrentUser } from '../session/current-user';
import { validateAuthTokens } from '../session/validate-auth-tokens';

import { useHasVisitedActions } from './has-visited-store';
import { isUserType, UserType } from './user-type';
import { UserTypeRadioGroup, UserTypeRadioGroupItem } from './user-type-radio-group';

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
const formSchema = z.object({ userType: z.custom<UserType>(isUserType) });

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
  const { t } = useTranslation();
  const { visitSelectUserTypeScreen } = useHasVisitedActions();
  useEffect(visitSelectUserTypeScreen, [visitSelectUserTypeScreen]);

  const { initializeSession } = useAuthTokenActions();
  const handleError = useCreateMutationErrorHandler();
  const [updateInitialUser] = useMutation(updateInitialUserMutation);
  const form = useForm({
    resolver: zodResolver(formSchema),
    reValidateMode: 'onSubmit',
  });

  const submit = form.handleSubmit(async ({ userType }) => {
    void logEvent(LogEvent.cl.compUpdateUserType, { userType });
    onSent(true);
    try {
      await updateInitialUser({ variables: { userType } });
    } catch (error) {
      onSent(false);
      handleError(error as Error);
      return;
    }
    try {
      // The new token knows the type too.
      initializeSession(await validateAuthTokens());
      replaceStack(HOME);
    } catch {
      // The page stays, and its button can be pressed again.
    }
  });

  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <SubAppBar>
        <SubAppBarTitle>
          <SubAppBarTitleText>{t('사용자 유형 선택')}</SubAppBarTitleText>
        </SubAppBarTitle>
        <SubAppBarDivider />
      </SubAppBar>
      <CustomScrollView contentContainerClassName="gap-6 px-4 py-6">
        <View className="gap-2">
          <Text role="heading" className="font-bold text-headline2">
            {t('어떤 사용자분이신가요?')}
          </Text>
          <Text className="text-body1 text-semantic-text-neutral">
            {t('선택한 유형은 이후에 수정이 어려우니 신중하게 선택해주세요!')}
          </Text>
        </View>
        <Form {...form}>
          <FormField
            control={form.control}
            name="userType"
            render={({ field }) => <Tiles selectedUserType={field.value} onChange={field.onChange} />}
          />
        </Form>
      </CustomScrollView>
      <BottomButtonsContainer isShadow={false}>
        <SolidButton
          size="xl"
          className="flex-1"
          isDisabled={!form.formState.isValid}
          isLoading={form.formState.isSubmitting}
          onPress={() => void submit()}
        >
          <SolidButtonText>{t('완료')}</SolidButtonText>
        </SolidButton>
      </BottomButtonsContainer>
    </SafeAreaViewFixed>
  );
}

/** The seven types, from which the staff's change of type chooses too. */
export function Tiles(props: Omit<React.ComponentProps<typeof UserTypeRadioGroup>, 'children'>) {
  return (
    <UserTypeRadioGroup {...props}>
      <View className="gap-3">
        <View className="h-[200px] flex-row gap-3">
          <View className="flex-1">
            <UserTypeRadioGroupItem
              userType={UserType.병사}
              title="병사"
              description={'사회복무요원,\n병역특례,\n입대전,\n예비군 포함'}
            />
          </View>
          <View className="flex-1">
            <UserTypeRadioGroupItem
              userType={UserType.곰신}
              title="곰신"
              description={'스타 응원하기 기능을\n사용할 수 없어요'}
            />
          </View>
          <View className="flex-1 gap-3">
            <UserTypeRadioGroupItem
              userType={UserType.가족}
              title="가족"
              description={'부모님,\n형제/자매'}
            />
            <UserTypeRadioGroupItem
              userType={UserType.팬}
              title="연예인 팬"
              description={'스타를\n응원할 수 있어요'}
            />
          </View>
        </View>
        <View className="h-[100px] flex-row gap-3">
          <UserTypeRadioGroupItem userType={UserType.부사관} title="부사관" description="예비군 포함" />
          <UserTypeRadioGroupItem userType={UserType.장교} title="장교" description="예비군 포함" />
          <UserTypeRadioGroupItem userType={UserType.기타} title="기타" description="지인" />
        </View>
      </View>
    </UserTypeRadioGroup>
  );
}
