import { useApolloClient } from '@apollo/client/react';
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { ClearIcon } from '@/design/form/clear-icon';
import { Form, FormField, FormItem, FormMessage } from '@/design/form/form';
import { TextField, TextFieldIcon, TextFieldIconButton, TextFieldInput } from '@/design/form/text-field';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { useDismissThen } from '@/design/sheet/use-dismiss-then';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { graphql } from '@/frame/data/graphql';
import { getErrorMessage, useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { MAX_NICKNAME_LENGTH, nicknameText, UNUSABLE_NICKNAME } from '@/frame/forms/nickname-text';
import { useSubmitForm } from '@/frame/forms/use-submit-form';
import { useCurrentUser } from '@/frame/session/current-user';

const checkUserNameExistQuery = graphql(`
  query CheckUserNameExist($userName: String!) {
    checkUserNameExist(userName: $userName)
  }
`);

const updateUserNameMutation = graphql(`
  mutation UpdateUserName($data: UpdateUserInput!) {
    updateUser(data: $data) {
      id
      userName
    }
  }
`);

export const cheerNicknameFormSchema = z.object({ nickname: nicknameText });

interface CheerNicknameInputSheetContainerProps {
  cheerNicknameInputSheetRef: ReturnType<typeof useBottomSheetRef>;
  /** What the name was wanted for. */
  onCompletedNavigate: () => void;
}

/** Takes the name that stands on a person's cheers, and goes on with what they had in mind. */
export function CheerNicknameInputSheetContainer({
  cheerNicknameInputSheetRef: ref,
  onCompletedNavigate,
}: CheerNicknameInputSheetContainerProps) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const user = useCurrentUser();
  // It lives here, not in the sheet, which forgets everything when it closes.
  const form = useForm({ defaultValues: { nickname: '' } });
  const isWaitedFor = useRef(false);
  const { dismissThen, onDismiss } = useDismissThen(ref);

  const refuse = (message: string) => form.setError('nickname', { message });
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      PROHIBITED_WORD_DETECTED_ERROR: () => refuse(t(UNUSABLE_NICKNAME)),
      CHANGE_NICKNAME_ONCE_A_MONTH_ERROR: () =>
        refuse(t('닉네임을 변경한지 30일이 지나지 않아 변경이 불가능해요.')),
    },
  });

  async function save() {
    form.clearErrors();
    const checked = cheerNicknameFormSchema.safeParse(form.getValues());
    if (!checked.success) {
      const message = getErrorMessage(checked.error);
      return refuse(t(message, message));
    }
    if (!user) throw new Error('There is nobody to name');
    const { nickname } = checked.data;
    isWaitedFor.current = true;
    const { data } = await client.query({
      query: checkUserNameExistQuery,
      variables: { userName: nickname },
      fetchPolicy: 'network-only',
    });
    if (!data) throw new Error('Nobody knows whether the name is taken');
    if (data.checkUserNameExist) return refuse(`${t('중복된 닉네임이에요')}.`);
    await client
      .mutate({
        mutation: updateUserNameMutation,
        variables: { data: { id: user.id, userName: nickname } },
      })
      .then(() => {
        AlertDialog.success({ title: `${t('성공적으로 등록되었습니다')}.` });
        // Whoever has closed the sheet meanwhile wants to stay.
        if (!isWaitedFor.current) return;
        dismissThen(onCompletedNavigate);
      }, handleError);
  }
  // The field itself tells what is wrong with it.
  const { submit, isSubmitting } = useSubmitForm({ schema: z.unknown(), getValues: form.getValues, save });

  return (
    <BottomSheet
      ref={ref}
      enableDynamicSizing
      onDismiss={() => {
        isWaitedFor.current = false;
        onDismiss();
      }}
    >
      <BottomSheetView>
        <BottomSheetHeader>
          <BottomSheetHeaderText>{t('프로필을 완성해주세요')}</BottomSheetHeaderText>
        </BottomSheetHeader>
        <BottomSheetBody className="px-4 pb-6 pt-3">
          <Form {...form}>
            <NicknameField />
          </Form>
        </BottomSheetBody>
        <BottomSheetFooter>
          <SolidButton size="xl" isLoading={isSubmitting} onPress={submit}>
            <SolidButtonText>{t('저장하기')}</SolidButtonText>
          </SolidButton>
        </BottomSheetFooter>
      </BottomSheetView>
    </BottomSheet>
  );
}

function NicknameField() {
  const { t } = useTranslation();
  return (
    <FormField<z.input<typeof cheerNicknameFormSchema>, 'nickname'>
      name="nickname"
      render={({ field }) => (
        <FormItem>
          <TextField variant="underline" isBottomSheet>
            <TextFieldInput
              {...field}
              aria-label={t('닉네임')}
              placeholder={t('닉네임을 입력해주세요')}
              maxLength={MAX_NICKNAME_LENGTH}
              submitBehavior="submit"
            />
            {field.value !== '' && (
              <TextFieldIconButton aria-label={t('닉네임 지우기')} onPress={() => field.onChange('')}>
                <TextFieldIcon as={ClearIcon} className="text-semantic-icon-assistive" />
              </TextFieldIconButton>
            )}
          </TextField>
          <FormMessage>{t('영어, 한글, 숫자만 가능하고 16자까지 가능해요')}</FormMessage>
        </FormItem>
      )}
    />
  );
}
