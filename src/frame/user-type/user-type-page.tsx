/*
 * Shows a form on which one user type is picked and carries the choice through two steps: the
 * caller's save, then a session renewed from validateAuthTokens. Once both have succeeded, onSaved
 * takes over. The form has a single field, userType, which the tiles write and the schema checks
 * with isUserType. What saving, a refusal and a cancel mean is left to the caller through the
 * props.
 */
import { zodResolver } from '@hookform/resolvers/zod';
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

import { type MutationErrorOptions, useCreateMutationErrorHandler } from '../errors/handlers';
import { useAuthTokenActions } from '../session/auth-token-store';
import { validateAuthTokens } from '../session/validate-auth-tokens';

import { isUserType, UserType } from './user-type';
import { UserTypeRadioGroup, UserTypeRadioGroupItem } from './user-type-radio-group';

/**
 * Before a choice the value is undefined, which isUserType turns down, so the form is invalid and
 * the confirm button disabled. A 3 passes, a 0 or an 8 does not.
 */
const formSchema = z.object({ userType: z.custom<UserType>(isUserType) });

interface UserTypePageProps {
  /** Tells the back-end. */
  save: (userType: UserType) => Promise<unknown>;
  /** What to do for a refusal, by its code. */
  handlers?: MutationErrorOptions['handlers'];
  /**
   * Is called after both the save and the new session; a failure in either leaves it uncalled.
   */
  onSaved: () => void;
  /**
   * Without it the page has no cancel button.
   */
  onCancel?: () => void;
}

/** The choice of what an account is. */
export function UserTypePage({ save, handlers = {}, onSaved, onCancel }: UserTypePageProps) {
  const { t } = useTranslation();
  const { initializeSession } = useAuthTokenActions();
  const handleError = useCreateMutationErrorHandler({ handlers });
  const form = useForm({
    resolver: zodResolver(formSchema),
    reValidateMode: 'onSubmit',
  });

  // Runs with valid values alone. The form counts as submitting until this promise ends, so the
  // button shows its loading state through the save and the token request, not just the first of
  // them.
  const submit = form.handleSubmit(async ({ userType }) => {
    try {
      await save(userType);
    } catch (error) {
      // A failed save goes to the caller's handlers by way of handleError and ends here, so the
      // session is left as it was and onSaved isn't reached.
      handleError(error as Error);
      return;
    }
    // Has a try of its own because the back-end has accepted the type by now: a failure here must
    // not be reported as a refusal of the save. Pressing the button again runs the whole submit,
    // so save is called a second time with the picked type.
    try {
      // The new token knows the type too.
      initializeSession(await validateAuthTokens());
      onSaved();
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
      <CustomScrollView contentContainerClassName="gap-10 px-4 py-6">
        <View className="gap-3">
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
        {onCancel && (
          <SolidButton size="xl" variant="tertiary" className="flex-1" onPress={onCancel}>
            <SolidButtonText>{t('취소')}</SolidButtonText>
          </SolidButton>
        )}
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

/**
 * Four tiles stand in three columns, the last of which stacks 가족 and 팬 within the same 200 of
 * height, and three more share the row below. The tiles are written out by hand, so a new member
 * of UserType also needs one here. Their titles are separate from UserTypeLabelMap: 팬 reads "연예인
 * 팬" here and "팬" there.
 */
function Tiles(props: Omit<React.ComponentProps<typeof UserTypeRadioGroup>, 'children'>) {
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
