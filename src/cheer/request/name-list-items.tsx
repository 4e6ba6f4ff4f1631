/*
 * Builds the four name rows of the request form on one shared text row. What is typed goes into
 * the form through changeField, and the schema's message for it comes back through FormField to
 * colour the field and fill the line below. The provider holds refs to three of the inputs, and
 * each row but the last passes on the ref of the row that follows it. The rows read these refs
 * from context, so they have to stand inside FormFieldRefProvider.
 */
import { type Ref, type RefObject, type PropsWithChildren, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';

import { FormField, HelpMessage, useFormField } from '@/design/form/form';
import { TextFieldInput } from '@/design/form/text-field';
import { createProvidedContext } from '@/frame/storage/provided';

import { CelebrityFormItem, CelebrityFormItemTextField, CelebrityFormItemTitle } from './form-item';
import { useChangeField } from './request-celebrity-form';
import type { RequestCelebrityFormValues } from './request-celebrity-form-schema';

/**
 * Holds null until the input is mounted.
 */
type InputRef = RefObject<TextInput | null>;

const [FormFieldRefContext, useFormFieldRefContext] = createProvidedContext<{
  englishNameTextInputRef: InputRef;
  birthNameTextInputRef: InputRef;
  groupNameTextInputRef: InputRef;
}>('Missing FormFieldRefContextProvider');

/** Lets the keyboard's "next" lead from one name to the following. */
export function FormFieldRefProvider({ children }: PropsWithChildren) {
  // There is no ref for the stage name: it is the first row, and no other row leads to it. A new
  // row in the chain needs a ref here, and the nextRef of the row before it has to change.
  const refs = {
    englishNameTextInputRef: useRef<TextInput>(null),
    birthNameTextInputRef: useRef<TextInput>(null),
    groupNameTextInputRef: useRef<TextInput>(null),
  };
  return <FormFieldRefContext value={refs}>{children}</FormFieldRefContext>;
}

interface TextListItemProps {
  name: 'name' | 'englishName' | 'birthName' | 'groupName';
  title: string;
  placeholder: string;
  inputRef?: Ref<TextInput>;
  nextRef?: InputRef;
}

/**
 * Example: 'Star' in the stage name fails the Korean pattern, so the field turns red and the
 * message appears. Deleting it again sets undefined; the field is still invalid, but with an empty
 * message, and therefore looks neutral.
 */
function TextListItem({ name, title, placeholder, inputRef, nextRef }: TextListItemProps) {
  const changeField = useChangeField();
  return (
    <FormField<RequestCelebrityFormValues, typeof name>
      name={name}
      render={({ field: { value, onBlur }, fieldState: { error } }) => (
        <CelebrityFormItem>
          <CelebrityFormItemTitle isRequired>{title}</CelebrityFormItemTitle>
          {/* An empty field has no message. */}
          <CelebrityFormItemTextField isError={!!error?.message}>
            <TextFieldInput
              {...(inputRef && { ref: inputRef })}
              placeholder={placeholder}
              value={value ?? ''}
              // Emptied again, the field is as it was before.
              onChange={(text) => changeField(name, text === '' ? undefined : text)}
              onBlur={onBlur}
              {...(nextRef && {
                returnKeyType: 'next',
                submitBehavior: 'submit',
                // Works together with submitBehavior 'submit', which keeps the keyboard up: the
                // focus passes straight to the next input instead of being dropped first.
                onSubmitEditing: () => nextRef.current?.focus(),
              })}
            />
          </CelebrityFormItemTextField>
          <LetterMessage />
        </CelebrityFormItem>
      )}
    />
  );
}

function LetterMessage() {
  const { t } = useTranslation();
  // Taken from the surrounding FormField, so this component has to be rendered within one.
  const { error, messageId } = useFormField();
  // Covers two cases: no error, and the error of a missing field, whose message is an empty
  // string. In the second the form is invalid without saying so here. Any other message is the
  // Korean text from the schema, which serves as translation key and, if there is no translation,
  // as the text shown.
  if (!error?.message) return null;
  return (
    <HelpMessage id={messageId} role="alert" variant="error">
      {t(error.message, error.message)}
    </HelpMessage>
  );
}

export function NameListItem() {
  const { t } = useTranslation();
  return (
    <TextListItem
      name="name"
      title={t('예명')}
      placeholder={t('셀럽의 활동명을 적어주세요.')}
      nextRef={useFormFieldRefContext().englishNameTextInputRef}
    />
  );
}

export function EnglishNameListItem() {
  const { t } = useTranslation();
  const { englishNameTextInputRef, birthNameTextInputRef } = useFormFieldRefContext();
  return (
    <TextListItem
      name="englishName"
      title={t('예명(영어)')}
      placeholder={t('셀럽의 활동명을 영어로 적어주세요.')}
      inputRef={englishNameTextInputRef}
      nextRef={birthNameTextInputRef}
    />
  );
}

export function BirthNameListItem() {
  const { t } = useTranslation();
  const { birthNameTextInputRef, groupNameTextInputRef } = useFormFieldRefContext();
  return (
    <TextListItem
      name="birthName"
      title={t('본명')}
      placeholder={t('셀럽의 진짜 이름을 적어주세요.')}
      inputRef={birthNameTextInputRef}
      nextRef={groupNameTextInputRef}
    />
  );
}

/**
 * The last of the chain: without a nextRef the keyboard keeps its usual return key and behaviour.
 */
export function GroupNameListItem() {
  const { t } = useTranslation();
  return (
    <TextListItem
      name="groupName"
      title={t('소속 그룹')}
      placeholder={t('셀럽의 소속 그룹을 적어주세요.')}
      inputRef={useFormFieldRefContext().groupNameTextInputRef}
    />
  );
}
