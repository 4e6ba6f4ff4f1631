/*
 * Binds the title and the contents of a post to the form that surrounds them. Both need a form
 * provider above them and can be locked through isDisabled. The title is a plain single field,
 * while the contents grow with their text and leave the scrolling to whatever holds them.
 */
import { useRef } from 'react';
import { useController } from 'react-hook-form';
import { Pressable, type TextInput as PlatformTextInput } from 'react-native';

import { FormField } from '@/design/form/form';
import { TextField, TextFieldInput, TextInput } from '@/design/form/text-field';
import { useGrowingHeight } from '@/design/form/use-growing-height';

import type { PostFormValues } from './post-form-schema';

export function TitleFormField({ isDisabled }: { isDisabled: boolean }) {
  return (
    <FormField<PostFormValues, 'title'>
      name="title"
      render={({ field: { value, onChange, onBlur } }) => (
        <TextField variant="underline" className="px-4">
          <TextFieldInput
            aria-label="제목"
            placeholder="제목을 입력해주세요"
            value={value}
            onChange={onChange}
            onBlur={onBlur}
            editable={!isDisabled}
            className="font-semibold text-[20px]"
          />
        </TextField>
      )}
    />
  );
}

/**
 * The input doesn't scroll by itself, so its height has to follow the text or the last lines would
 * be cut off. The Pressable around it fills the rest of the room and only passes the focus on; it
 * is hidden from screen readers and the tab order because the input can be reached directly.
 */
export function ContentFormField({ isDisabled }: { isDisabled: boolean }) {
  const input = useRef<PlatformTextInput>(null);
  const { field } = useController<PostFormValues, 'contents'>({ name: 'contents' });
  const height = useGrowingHeight(input, field.value);
  return (
    // As high as its text. The free room below it belongs to it all the same.
    <Pressable accessible={false} tabIndex={-1} onPress={() => input.current?.focus()} className="grow">
      <TextInput
        ref={input}
        multiline
        scrollEnabled={false}
        aria-label="내용"
        placeholder="상대방을 불쾌하게 하는 내용이나 다른 유저들로부터 일정 수 이상의 신고를 받는 경우 글이 자동으로 삭제 될 수 있습니다."
        textAlignVertical="top"
        value={field.value}
        onChange={field.onChange}
        onBlur={field.onBlur}
        editable={!isDisabled}
        className="px-4 py-3 leading-[24px]"
        style={{ height }}
      />
    </Pressable>
  );
}
