import ChevronLeftIcon from 'lucide-react-native/icons/chevron-left';
import SearchIcon from 'lucide-react-native/icons/search';
import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import type { TextInput } from 'react-native';
import { View } from 'react-native';

import { ClearIcon } from '@/design/form/clear-icon';
import { Form, FormField } from '@/design/form/form';
import { TextField, TextFieldIcon, TextFieldIconButton, TextFieldInput } from '@/design/form/text-field';
import { Icon } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useOnOpened } from '@/frame/routing/use-on-opened';
import { useSearchKeywordActions } from '@/frame/search/search-keyword-store';

export const HEADER_HEIGHT = 48;

export function Header() {
  const form = useForm({ defaultValues: { keyword: '' } });
  const { setSearchKeyword } = useSearchKeywordActions();
  const leaveScreen = useLeaveScreen();
  const inputRef = useRef<TextInput>(null);
  useOnOpened(() => inputRef.current?.focus());

  return (
    <View className="flex-row items-center gap-4 px-4" style={{ height: HEADER_HEIGHT }}>
      <SlopPressable role="button" aria-label="뒤로 가기" hitSlop={12} onPress={leaveScreen}>
        <Icon as={ChevronLeftIcon} />
      </SlopPressable>
      <Form {...form}>
        <FormField
          control={form.control}
          name="keyword"
          render={({ field }) => (
            <TextField className="h-10 flex-1 border-0 bg-semantic-fill-interactive-quaternary px-3">
              <TextFieldIcon as={SearchIcon} className="text-semantic-icon-alternative" />
              <TextFieldInput
                {...field}
                ref={inputRef}
                aria-label="검색어"
                placeholder="검색어를 입력해주세요"
                placeholderClassName="text-semantic-text-alternative"
                cursorClassName="text-semantic-static-black"
                selectionClassName="text-semantic-static-black"
                enterKeyHint="search"
                onSubmitEditing={({ nativeEvent: { text } }) => setSearchKeyword(text.trim())}
              />
              {field.value !== '' && (
                <TextFieldIconButton aria-label="검색어 지우기" onPress={() => field.onChange('')}>
                  <TextFieldIcon as={ClearIcon} className="text-semantic-icon-assistive" />
                </TextFieldIconButton>
              )}
            </TextField>
          )}
        />
      </Form>
    </View>
  );
}
