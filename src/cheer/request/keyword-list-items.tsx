/*
 * Lets the user add keywords one at a time and take them away again. The text being typed is local
 * state; the added keywords live in the form, which is how the input row and the list of chips
 * stay in step. Both change them by setting a new array through changeField. The number still free
 * is derived from the form on each render and decides the placeholder, the button and the help
 * message.
 */
import CloseIcon from 'lucide-react-native/icons/x';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type TextInput, View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { Chip, ChipIcon, ChipText } from '@/design/chip';
import { cn } from '@/design/cn';
import { ClearIcon } from '@/design/form/clear-icon';
import { FormField, HelpMessage } from '@/design/form/form';
import { TextFieldIcon, TextFieldIconButton, TextFieldInput } from '@/design/form/text-field';
import { Text } from '@/design/text/text';

import { CelebrityFormItem, CelebrityFormItemTextField, CelebrityFormItemTitle } from './form-item';
import {
  useChangeField,
  useRequestCelebrityForm,
  useRequestCelebrityFormValue,
} from './request-celebrity-form';
import { MAX_KEYWORDS, type RequestCelebrityFormValues } from './request-celebrity-form-schema';

/**
 * Applies to typing only. The schema limits how many keywords there are, not how long each one is.
 */
const MAX_LENGTH = 10;

export function KeywordListItem() {
  const { t } = useTranslation();
  const { getValues } = useRequestCelebrityForm();
  const changeField = useChangeField();
  const inputRef = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  // With two keywords of five added this is 3. No list at all counts as none added, which leaves
  // all 5.
  const remaining = MAX_KEYWORDS - (useRequestCelebrityFormValue('keywords')?.length ?? 0);

  const add = () => {
    // Read from the form at the moment of adding, so the new keyword is put behind the newest list
    // and not behind that of an earlier render.
    const keywords = getValues('keywords') ?? [];
    // The button is disabled in both cases, but the keyboard's submit key calls this function
    // directly, so the check has to stand here too. Text that is refused stays in the input.
    if (text === '' || keywords.length >= MAX_KEYWORDS) return;
    changeField('keywords', [...keywords, text]);
    // The input is emptied but keeps its focus when the submit key is used, because of
    // submitBehavior, so several keywords can be entered in a row.
    setText('');
  };
  const placeholder = () => {
    // Comes first so that a full list is announced even while the input has focus; otherwise the
    // focused text would count 0 left.
    if (remaining === 0) return t('키워드를 모두 등록했어요.');
    if (isFocused) return t('키워드 등록이 {{count}}개 남았어요.', { count: remaining });
    return t('셀럽의 키워드를 등록해 주세요.');
  };

  return (
    <FormField<RequestCelebrityFormValues, 'keywords'>
      name="keywords"
      render={() => (
        <CelebrityFormItem>
          <CelebrityFormItemTitle>{t('키워드')}</CelebrityFormItemTitle>
          <View className="flex-row gap-2">
            <CelebrityFormItemTextField className="flex-1">
              <Text className={cn(!isFocused && 'text-semantic-text-assistive')}>#</Text>
              <TextFieldInput
                ref={inputRef}
                value={text}
                onChange={setText}
                maxLength={MAX_LENGTH}
                placeholder={placeholder()}
                submitBehavior="submit"
                onSubmitEditing={add}
                onFocus={() => setIsFocused(true)}
                onBlur={() => setIsFocused(false)}
              />
              {text !== '' && (
                <TextFieldIconButton aria-label={t('지우기')} onPress={() => setText('')}>
                  <TextFieldIcon as={ClearIcon} className="text-semantic-icon-assistive" />
                </TextFieldIconButton>
              )}
            </CelebrityFormItemTextField>
            <SolidButton size="lg" isDisabled={text === '' || remaining === 0} onPress={add}>
              <SolidButtonText>{t('추가')}</SolidButtonText>
            </SolidButton>
          </View>
          {remaining === 0 && <HelpMessage>{t('키워드를 삭제하면 새 키워드 등록할 수 있어요.')}</HelpMessage>}
        </CelebrityFormItem>
      )}
    />
  );
}

/**
 * Each chip removes itself by position and not by its text. The same keyword can be added twice,
 * and comparing texts would then remove both; for ['a', 'b', 'a'] a press on the last chip leaves
 * ['a', 'b']. The position also serves as key, since equal texts would give equal keys. Removing
 * the last one leaves an empty array, not undefined.
 */
export function AddedKeywordList() {
  const { t } = useTranslation();
  const changeField = useChangeField();
  const keywords = useRequestCelebrityFormValue('keywords') ?? [];
  return (
    <View className="min-h-[92px] flex-row flex-wrap content-start gap-2 px-4">
      {keywords.map((keyword, index) => (
        <Chip
          key={index}
          aria-label={`#${keyword} ${t('삭제')}`}
          onPress={() =>
            changeField(
              'keywords',
              keywords.filter((_, other) => other !== index),
            )
          }
        >
          <ChipText>#{keyword}</ChipText>
          <ChipIcon as={CloseIcon} />
        </Chip>
      ))}
    </View>
  );
}
