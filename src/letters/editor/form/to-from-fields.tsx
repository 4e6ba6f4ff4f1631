/*
 * Shows two rows for the names of receiver and sender while the letter is being written, and
 * nothing while papers are chosen. What is typed goes into the form's 'to' and 'from' fields. The
 * mailbox names are placeholders and never enter the form, so an untouched field stays empty.
 * Focusing a row also turns the sheet to its front, where the names stand.
 */
import { useRef, useState } from 'react';
import type { TextInput as PlatformTextInput } from 'react-native';

import { FormField } from '@/design/form/form';
import { TextInput } from '@/design/form/text-field';
import { List, ListDivider, ListTitle } from '@/design/list/list';

import { NAME_MAX_LENGTH } from '../../records/letter';
import { useShowFront } from '../flip-state-store';
import { useMailboxDataContext } from '../mailbox-data';
import { useMode } from '../mode-store';

import { useEditModeForm } from './edit-mode-form';

/** The names on the letter, which are those of the mailboxes unless the person writes others. */
export function ToFromFields() {
  const { myMailboxData, othersMailboxData } = useMailboxDataContext();
  if (useMode() !== 'edit') return null;
  return (
    <>
      <ListItemTextInput name="to" title="To" placeholder={othersMailboxData.name} />
      <ListItemTextInput name="from" title="From" placeholder={myMailboxData.name} />
    </>
  );
}

interface ListItemTextInputProps {
  name: 'to' | 'from';
  title: string;
  placeholder: string;
}

/**
 * A press anywhere on the row focuses its field. The row itself stays out of the tab order, so the
 * keyboard stops at the field alone.
 */
function ListItemTextInput({ name, title, placeholder }: ListItemTextInputProps) {
  const { control } = useEditModeForm();
  const input = useRef<PlatformTextInput>(null);
  // Colours the divider under the field that is being typed in.
  const [isFocused, setIsFocused] = useState(false);
  const showFront = useShowFront();

  return (
    <FormField
      control={control}
      name={name}
      render={({ field: { ref, onBlur, ...field } }) => (
        <List onPress={() => input.current?.focus()} role="none" focusable={false} tabIndex={-1}>
          <ListTitle className="w-14 font-semibold text-semantic-text-normal">{title}</ListTitle>
          <TextInput
            {...field}
            ref={(view) => {
              // Both need the view: the row to focus it on a press, the form to reach the field by
              // itself.
              input.current = view;
              ref(view);
            }}
            aria-label={title}
            placeholder={placeholder}
            maxLength={NAME_MAX_LENGTH}
            autoCorrect={false}
            returnKeyType="done"
            onFocus={() => {
              setIsFocused(true);
              // With the back on show, the person would not see the name change on the sheet.
              showFront();
            }}
            onBlur={() => {
              setIsFocused(false);
              // The form's own onBlur was taken out of the spread props, so it must be called here
              // or the form would not learn that the field was left.
              onBlur();
            }}
            className="h-full min-w-0 flex-1 py-0 text-right"
          />
          <ListDivider {...(isFocused && { className: 'bg-semantic-line-primary' })} />
        </List>
      )}
    />
  );
}
