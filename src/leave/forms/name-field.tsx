import { useRef } from 'react';
import type { TextInput } from 'react-native';

import { FormField } from '@/design/form/form';
import { TextField, TextFieldInput } from '@/design/form/text-field';
import { useOnOpened } from '@/frame/routing/use-on-opened';

/** The title of a leave or a trip. The keyboard opens on it as soon as the screen has arrived. */
export function NameField() {
  const input = useRef<TextInput>(null);
  useOnOpened(() => input.current?.focus());

  return (
    <FormField<{ name: string }>
      name="name"
      render={({ field: { ref, ...field } }) => (
        <TextField variant="underline" className="mx-2 px-2">
          <TextFieldInput
            {...field}
            ref={(view) => {
              input.current = view;
              ref(view);
            }}
            aria-label="제목"
            placeholder="제목을 입력해주세요(선택)"
            returnKeyType="done"
          />
        </TextField>
      )}
    />
  );
}
