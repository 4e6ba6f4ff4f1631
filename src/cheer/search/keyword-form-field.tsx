/*
 * Keeps the typed text in a form of its own and hands it to the search keyword store only when it
 * is submitted or cleared. The provider owns the form, and the field takes it from context, so the
 * field has to stand below the provider. Results that follow the store therefore don't change with
 * each letter.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import SearchIcon from 'lucide-react-native/icons/search';
import type { PropsWithChildren } from 'react';
import { useForm, useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { z } from 'zod';

import { ClearIcon } from '@/design/form/clear-icon';
import { Form, FormField } from '@/design/form/form';
import {
  TextField,
  TextFieldIcon,
  TextFieldIconButtonGesture,
  TextFieldInputGesture,
} from '@/design/form/text-field';
import { useSearchKeywordActions } from '@/frame/search/search-keyword-store';

import { useAddCelebrityTrueBottomSheetRefContext } from './add-celebrity-ref';

export const KEYWORD_FORM_FIELD_HEIGHT = 48;

/**
 * The trimming happens when the form is checked on submit, not in the field: ` 없음 ` stays as typed
 * on the screen while the store gets `없음`. Blanks alone become an empty keyword.
 */
export const searchCelebrityFormSchema = z.object({ keyword: z.string().trim() });

type SearchCelebrityFormValues = z.infer<typeof searchCelebrityFormSchema>;

export function SearchCelebrityFormProvider({ children }: PropsWithChildren) {
  const form = useForm({ defaultValues: { keyword: '' }, resolver: zodResolver(searchCelebrityFormSchema) });
  return <Form {...form}>{children}</Form>;
}

export function KeywordFormField() {
  const { t } = useTranslation();
  const { control, handleSubmit } = useFormContext<SearchCelebrityFormValues>();
  const { setSearchKeyword } = useSearchKeywordActions();
  // Focusing the field asks the sheet to resize. With no sheet mounted the ref is empty and the
  // call is skipped.
  const sheetRef = useAddCelebrityTrueBottomSheetRefContext();
  // The category is translated first and then put into the sentence, which gives `셀럽 이름이나 그룹명 검색`
  // in Korean. The same text serves as the accessible label.
  const placeholder = t('{{categoryName}} 이름이나 그룹명 검색', { categoryName: t('셀럽') });

  return (
    <View className="justify-center px-4" style={{ height: KEYWORD_FORM_FIELD_HEIGHT }}>
      <FormField
        control={control}
        name="keyword"
        render={({ field }) => (
          <TextField className="h-10 border-0 bg-semantic-fill-interactive-quaternary px-3">
            <TextFieldIcon as={SearchIcon} className="text-semantic-icon-alternative" />
            <TextFieldInputGesture
              {...field}
              aria-label={placeholder}
              placeholder={placeholder}
              enterKeyHint="search"
              onFocus={() => sheetRef.current?.resize(1)}
              onSubmitEditing={() => void handleSubmit(({ keyword }) => setSearchKeyword(keyword))()}
            />
            {field.value !== '' && (
              <TextFieldIconButtonGesture
                aria-label={t('검색어 지우기')}
                onPress={() => {
                  // Both have to be emptied. The form feeds the visible text and the store feeds
                  // the search, so clearing the form alone would leave the old results below an
                  // empty field.
                  field.onChange('');
                  setSearchKeyword('');
                }}
              >
                <TextFieldIcon as={ClearIcon} className="text-semantic-icon-assistive" />
              </TextFieldIconButtonGesture>
            )}
          </TextField>
        )}
      />
    </View>
  );
}
