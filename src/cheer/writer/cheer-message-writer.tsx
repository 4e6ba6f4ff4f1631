/*
 * Shows the form for a cheer message, made of a header with the submit button, an optional title,
 * the text and a length counter. One form holds both values, and the parts reach it through
 * context, so each part renders for itself as the text changes. The button follows the same schema
 * that `useSubmitForm` is given for submitting. The caller's `onSubmit` does the sending, and the
 * fields are locked while it runs.
 */
import { useRef } from 'react';
import { FormProvider, useForm, useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { type TextInput as PlatformTextInput, View } from 'react-native';

import { TextButton, TextButtonText } from '@/design/button/text-button';
import { FormField } from '@/design/form/form';
import { TextField, TextFieldInput, TextInput } from '@/design/form/text-field';
import { useGrowingHeight } from '@/design/form/use-growing-height';
import { FullKeyboardAvoidingView } from '@/design/full-keyboard-avoiding-view';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { Text } from '@/design/text/text';
import { useSubmitForm } from '@/frame/forms/use-submit-form';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useOnOpened } from '@/frame/routing/use-on-opened';

import {
  type CheckedCheerMessage,
  type CheerMessageFormValues,
  createCheerMessageFormSchema,
  MIN_CHEER_MESSAGE_LENGTH,
} from './cheer-message-schema';

interface CheerMessageWriterProps {
  /** Sends the message and tells how that went. Until then the text stays as it is. */
  onSubmit: (message: CheckedCheerMessage) => Promise<unknown>;
}

/** The screen on which a cheer message is written. */
export function CheerMessageWriter({ onSubmit }: CheerMessageWriterProps) {
  // The form has no resolver. `useSubmitForm` takes the values and the schema instead, and
  // `onSubmit` is typed to receive the checked output, not the raw input.
  const form = useForm<CheerMessageFormValues>({ defaultValues: { title: '', contents: '' } });
  const { submit, isSubmitting } = useSubmitForm({
    schema: createCheerMessageFormSchema,
    getValues: form.getValues,
    save: onSubmit,
  });
  return (
    <FormProvider {...form}>
      <SafeAreaViewFixed className="bg-semantic-background-normal">
        <FullKeyboardAvoidingView>
          <CreatePostHeader isLoading={isSubmitting} onSubmitButtonPress={submit} />
          <CustomScrollView contentContainerClassName="flex-1" keyboardShouldPersistTaps="handled">
            <CheerMessageTitleTextField isDisabled={isSubmitting} />
            <CheerMessageContentInput isDisabled={isSubmitting} />
            <CheerMessageContentLength />
          </CustomScrollView>
        </FullKeyboardAvoidingView>
      </SafeAreaViewFixed>
    </FormProvider>
  );
}

/**
 * `isLoading` stands for a running submission. Whether the text is complete isn't passed in,
 * because the header finds that out for itself.
 */
interface CreatePostHeaderProps {
  isLoading: boolean;
  onSubmitButtonPress: () => void;
}

function CreatePostHeader({ isLoading, onSubmitButtonPress }: CreatePostHeaderProps) {
  const { t } = useTranslation();
  // Without a name `useWatch` gives all values, so this is checked again after each change in
  // either field. An empty title with 20 characters of text passes. A title of 101 characters, not
  // counting blanks around it, does not.
  const isComplete = createCheerMessageFormSchema.safeParse(useWatch<CheerMessageFormValues>()).success;
  return (
    <PushedAppBar title={t('응원')}>
      <TextButton
        className="bg-transparent"
        isDisabled={!isComplete}
        isLoading={isLoading}
        onPress={onSubmitButtonPress}
      >
        <TextButtonText>{t('등록')}</TextButtonText>
      </TextButton>
    </PushedAppBar>
  );
}

function CheerMessageTitleTextField({ isDisabled }: { isDisabled: boolean }) {
  const { t } = useTranslation();
  const input = useRef<PlatformTextInput>(null);
  // The focus is tied to the screen's opening through the hook, not to the mounting of the input.
  // If the input isn't there, nothing happens.
  useOnOpened(() => input.current?.focus());
  return (
    <FormField<CheerMessageFormValues, 'title'>
      name="title"
      render={({ field: { value, onChange, onBlur } }) => (
        <TextField variant="underline" className="px-4">
          <TextFieldInput
            ref={input}
            aria-label={t('제목')}
            placeholder={t('(선택) 제목을 입력해주세요')}
            value={value}
            onChange={onChange}
            onBlur={onBlur}
            editable={!isDisabled}
          />
        </TextField>
      )}
    />
  );
}

/**
 * The text is watched and set by hand, without a `FormField`, because its value is also needed
 * outside the input to work out the height.
 */
function CheerMessageContentInput({ isDisabled }: { isDisabled: boolean }) {
  const { t } = useTranslation();
  const input = useRef<PlatformTextInput>(null);
  const { setValue } = useFormContext<CheerMessageFormValues>();
  const contents = useWatch<CheerMessageFormValues, 'contents'>({ name: 'contents' });
  // The height follows the text, while the class names still bound it: at least `min-h-36` and at
  // most 60% of the parent. Beyond that the text scrolls inside the input.
  const height = useGrowingHeight(input, contents);
  return (
    <TextInput
      ref={input}
      multiline
      aria-label={t('내용')}
      placeholder={`${t('응원의 메시지를 적어주세요!')}\n\n${t('상대방을 불쾌하게 하는 내용이나 비방글은 자동으로 삭제 될 수 있습니다.')}`}
      textAlignVertical="top"
      value={contents}
      onChange={(text) => setValue('contents', text)}
      editable={!isDisabled}
      className="max-h-[60%] min-h-36 px-4 py-3 leading-[24px]"
      style={{ height }}
    />
  );
}

/**
 * This counts the text as typed, blanks included, as the schema does for its minimum: 18 letters
 * and two trailing blanks make 20. If one of the two began to trim first, the counter and the
 * button would disagree.
 */
function CheerMessageContentLength() {
  const { t } = useTranslation();
  // JavaScript's `length` counts UTF-16 units, so an emoji such as 😀 adds two.
  const { length } = useWatch<CheerMessageFormValues, 'contents'>({ name: 'contents' });
  // The minimum itself is enough: 19 keeps the plain colour and 20 gets the primary one.
  const isEnough = length >= MIN_CHEER_MESSAGE_LENGTH;
  return (
    <View className="flex-row justify-end px-4 py-1">
      <Text className="text-caption1 text-semantic-text-alternative">
        <Text className={isEnough ? 'text-caption1 text-semantic-text-primary' : 'text-caption1'}>
          {length}
        </Text>
        {` / ${t('{{MIN_LENGTH}}자 이상', { MIN_LENGTH: MIN_CHEER_MESSAGE_LENGTH })}`}
      </Text>
    </View>
  );
}
