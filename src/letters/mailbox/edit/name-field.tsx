/*
 * Binds the mailbox's name to a text input of the surrounding form, which it finds through
 * context. The clear button shows only while there is text and the field is enabled. Clearing
 * writes an empty string, which the schema refuses, so saving is blocked until something is typed.
 * The message slot belongs to the same "name" key under which the save reports too long a name.
 */
import { useFormContext } from 'react-hook-form';

import { ClearIcon } from '@/design/form/clear-icon';
import { FormField, FormItem, FormLabel, FormMessage } from '@/design/form/form';
import { TextField, TextFieldIcon, TextFieldIconButton, TextFieldInput } from '@/design/form/text-field';

import type { EditMailboxFormValues } from './form-schema';

export function NameField({ isDisabled }: { isDisabled: boolean }) {
  const { control } = useFormContext<EditMailboxFormValues>();
  return (
    <FormField
      control={control}
      name="name"
      render={({ field }) => (
        <FormItem>
          <FormLabel>편지함 이름</FormLabel>
          <TextField isDisabled={isDisabled}>
            <TextFieldInput {...field} />
            {field.value !== '' && !isDisabled && (
              <TextFieldIconButton aria-label="이름 지우기" onPress={() => field.onChange('')}>
                <TextFieldIcon as={ClearIcon} className="text-semantic-icon-assistive" />
              </TextFieldIconButton>
            )}
          </TextField>
          <FormMessage />
        </FormItem>
      )}
    />
  );
}
