import { useApolloClient } from '@apollo/client/react';
import { zodResolver } from '@hookform/resolvers/zod';
import ExclamationIcon from 'lucide-react-native/icons/circle-alert';
import { useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { z } from 'zod';

import { SubAppBar, SubAppBarTitle, SubAppBarTitleText } from '@/design/app-bar/sub-app-bar';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { ClearIcon } from '@/design/form/clear-icon';
import { Form, FormField, FormItem, FormLabel, FormMessage } from '@/design/form/form';
import { TextField, TextFieldIcon, TextFieldIconButton, TextFieldInput } from '@/design/form/text-field';
import { FullKeyboardAvoidingView } from '@/design/full-keyboard-avoiding-view';
import { Icon } from '@/design/icon';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { MAX_NICKNAME_LENGTH, UNUSABLE_NICKNAME } from '@/frame/forms/nickname-text';
import { useSubmitForm } from '@/frame/forms/use-submit-form';
import { BackButton } from '@/frame/routing/back-button';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useCurrentUser } from '@/frame/session/current-user';

import { nicknameFormSchema } from './nickname-form-schema';

const updateNicknameMutation = graphql(`
  mutation UpdateNickname($data: UpdateUserInput!) {
    updateUser(data: $data) {
      id
      nickname
    }
  }
`);

export function EditNicknameScreen() {
  usePageView(LogEvent.pv.commNicknameEdit);
  const { t } = useTranslation();
  const client = useApolloClient();
  const user = useCurrentUser();
  const leaveScreen = useLeaveScreen();
  const form = useForm({
    resolver: zodResolver(nicknameFormSchema),
    defaultValues: { nickname: user?.nickname ?? '' },
    reValidateMode: 'onSubmit',
  });
  const refuse = (message: string) => form.setError('nickname', { message });
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      PROHIBITED_WORD_DETECTED_ERROR: () => refuse(t(UNUSABLE_NICKNAME)),
      CHANGE_NICKNAME_ONCE_A_MONTH_ERROR: () =>
        refuse(t('닉네임을 변경한지 30일이 지나지 않아 변경이 불가능해요.')),
    },
  });

  const save = form.handleSubmit(async ({ nickname }) => {
    if (!user) throw new Error('There is nobody to rename');
    if (nickname === user.nickname) return refuse('기존 닉네임과 동일할 수 없습니다.');
    await client
      .mutate({ mutation: updateNicknameMutation, variables: { data: { id: user.id, nickname } } })
      .then(() => {
        leaveScreen();
        AlertDialog.success({ title: '닉네임이 변경되었어요.' });
      }, handleError);
  });
  // The field itself tells what is wrong with it.
  const { submit, isSubmitting } = useSubmitForm({
    schema: z.unknown(),
    getValues: form.getValues,
    save: () => save(),
  });

  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <SubAppBar>
        <BackButton />
        <SubAppBarTitle>
          <SubAppBarTitleText>닉네임 수정</SubAppBarTitleText>
        </SubAppBarTitle>
      </SubAppBar>
      <FullKeyboardAvoidingView>
        <CustomScrollView keyboardShouldPersistTaps="handled" contentContainerClassName="gap-4 p-4">
          <Form {...form}>
            <NicknameField isDisabled={isSubmitting} />
          </Form>
          <View className="gap-2">
            <Banner description="정치, 비하, 욕설이 담긴 닉네임은 금지되어 있어요." />
            <Banner description="한 번 설정한 닉네임은 30일 동안 변경할 수 없어요." />
          </View>
        </CustomScrollView>
        <View className="px-4 py-3">
          <SolidButton size="xl" isLoading={isSubmitting} onPress={submit}>
            <SolidButtonText>저장하기</SolidButtonText>
          </SolidButton>
        </View>
      </FullKeyboardAvoidingView>
    </SafeAreaViewFixed>
  );
}

function NicknameField({ isDisabled }: { isDisabled: boolean }) {
  return (
    <FormField<z.input<typeof nicknameFormSchema>, 'nickname'>
      name="nickname"
      render={({ field }) => (
        <FormItem>
          <FormLabel>닉네임</FormLabel>
          <TextField isDisabled={isDisabled}>
            <TextFieldInput {...field} maxLength={MAX_NICKNAME_LENGTH} />
            <TextFieldIconButton aria-label="닉네임 지우기" onPress={() => field.onChange('')}>
              <TextFieldIcon as={ClearIcon} className="text-semantic-icon-assistive" />
            </TextFieldIconButton>
          </TextField>
          <FormMessage>영어, 한글, 숫자만 가능하며, 16자 이내로 입력해 주세요.</FormMessage>
        </FormItem>
      )}
    />
  );
}

function Banner({ description }: { description: string }) {
  return (
    <View className="flex-row items-center gap-2 rounded-lg bg-primitive-yellow-95 px-3 py-2.5">
      <Icon as={ExclamationIcon} className="size-4 text-primitive-yellow-20" />
      <Text className="flex-1 font-semibold text-label2 text-primitive-yellow-20">{description}</Text>
    </View>
  );
}
