import SearchIcon from 'lucide-react-native/icons/search';
import type { Ref } from 'react';
import { useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';

import { cn } from '@/design/cn';
import { ClearIcon } from '@/design/form/clear-icon';
import { Form, FormField } from '@/design/form/form';
import { TextField, TextFieldIcon, TextFieldIconButton, TextFieldInput } from '@/design/form/text-field';

import { useSearchKeywordActions } from './search-keyword-store';

interface SearchFieldProps {
  ref?: Ref<TextInput>;
  label?: string;
  placeholder: string;
  isBottomSheet?: boolean;
  /** Whether emptying the field also ends the search. */
  isEndedByClearing?: boolean;
  className?: string;
}

/** Sets the keyword of the `SearchKeywordStoreProvider` around it when it is submitted. */
export function SearchField({
  ref,
  placeholder,
  label = placeholder,
  isBottomSheet = false,
  isEndedByClearing = false,
  className,
}: SearchFieldProps) {
  const { t } = useTranslation();
  const form = useForm({ defaultValues: { keyword: '' } });
  const { setSearchKeyword } = useSearchKeywordActions();
  return (
    <Form {...form}>
      <FormField
        control={form.control}
        name="keyword"
        render={({ field }) => (
          <TextField
            isBottomSheet={isBottomSheet}
            className={cn('h-10 border-0 bg-semantic-fill-interactive-quaternary px-3', className)}
          >
            <TextFieldIcon as={SearchIcon} className="text-semantic-icon-alternative" />
            <TextFieldInput
              {...field}
              {...(ref && { ref })}
              aria-label={label}
              placeholder={placeholder}
              placeholderClassName="text-semantic-text-alternative"
              cursorClassName="text-semantic-static-black"
              selectionClassName="text-semantic-static-black"
              enterKeyHint="search"
              onSubmitEditing={({ nativeEvent: { text } }) => setSearchKeyword(text.trim())}
            />
            {field.value !== '' && (
              <TextFieldIconButton
                aria-label={t('검색어 지우기')}
                onPress={() => {
                  field.onChange('');
                  if (isEndedByClearing) setSearchKeyword('');
                }}
              >
                <TextFieldIcon as={ClearIcon} className="text-semantic-icon-assistive" />
              </TextFieldIconButton>
            )}
          </TextField>
        )}
      />
    </Form>
  );
}
