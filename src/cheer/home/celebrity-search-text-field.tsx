/*
 * Lets a ranking be searched by a word. The form holds what is being typed, and the store holds
 * the word that was submitted, so typing alone searches nothing. Submitting copies the trimmed
 * text to the store, and cancelling empties both.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import SearchIcon from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Keyboard, View } from 'react-native';
import { z } from 'zod';

import { ClearIcon } from '@/design/form/clear-icon';
import { Form, FormField } from '@/design/form/form';
import { TextField, TextFieldIcon, TextFieldIconButton, TextFieldInput } from '@/design/form/text-field';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';

import { useCategoryRouteContext } from './category-route-context';
import { useSearchKeyword, useSearchKeywordActions } from './cheer-store';

/**
 * The trimming applies to the submitted value only: a word typed with spaces around it is searched
 * without them, while the field keeps them.
 */
const celebritySearchFormSchema = z.object({ searchKeyword: z.string().trim() });

export function CelebritySearchTextField() {
  const { t } = useTranslation();
  const { categoryName } = useCategoryRouteContext();
  // Read to keep the cancel button there: after a search whose text was then cleared, the field is
  // empty and may have lost focus, but the word still applies.
  const keyword = useSearchKeyword();
  const { setSearchKeyword, resetSearchKeyword } = useSearchKeywordActions();
  const [isFocused, setIsFocused] = useState(false);
  const form = useForm({
    defaultValues: { searchKeyword: '' },
    resolver: zodResolver(celebritySearchFormSchema),
  });
  const placeholder = t('{{categoryName}} 이름이나 그룹명 검색', { categoryName });

  const cancel = () => {
    // Back to the empty default. The clear button inside the field does less: it empties the text
    // and leaves the submitted word in force.
    form.reset();
    // Takes the focus from the field as well, so that `onBlur` runs and the focus no longer keeps
    // the cancel button there.
    Keyboard.dismiss();
    resetSearchKeyword();
  };
  return (
    <Form {...form}>
      <FormField
        control={form.control}
        name="searchKeyword"
        render={({ field }) => (
          <View className="flex-row items-center gap-3 px-4 pb-2">
            <TextField className="h-10 flex-1 border-0 bg-semantic-fill-interactive-quaternary px-3">
              <TextFieldIcon as={SearchIcon} className="text-semantic-icon-alternative" />
              <TextFieldInput
                {...field}
                aria-label={placeholder}
                placeholder={placeholder}
                enterKeyHint="search"
                onFocus={() => setIsFocused(true)}
                onBlur={() => {
                  // This handler replaces the one spread from `field`, so the form has to be told
                  // of the blur here.
                  field.onBlur();
                  setIsFocused(false);
                }}
                onSubmitEditing={() =>
                  void form.handleSubmit(({ searchKeyword }) => setSearchKeyword(searchKeyword))()
                }
              />
              {field.value !== '' && (
                <TextFieldIconButton aria-label={t('검색어 지우기')} onPress={() => field.onChange('')}>
                  <TextFieldIcon as={ClearIcon} className="text-semantic-icon-assistive" />
                </TextFieldIconButton>
              )}
            </TextField>
            {/* A browser takes the focus away before the press counts: with a search it has to stay. */}
            {(isFocused || field.value !== '' || !!keyword) && (
              <SlopPressable role="button" hitSlop={12} onPress={cancel}>
                <Text className="text-body2 text-semantic-text-neutral">{t('취소')}</Text>
              </SlopPressable>
            )}
          </View>
        )}
      />
    </Form>
  );
}
