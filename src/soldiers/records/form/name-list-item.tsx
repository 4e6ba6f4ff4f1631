/*
 * Edits the soldier's name in place, as a row with a text input. The form owns the text: each
 * change is written to it and comes back as the input's value. The row itself knows only whether
 * the input has focus, which colours title and divider and hides the pencil.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput as PlatformTextInput } from 'react-native';

import { cn } from '@/design/cn';
import { TextInput } from '@/design/form/text-field';
import { List, ListDivider, ListTitle } from '@/design/list/list';
import { colorOf } from '@/design/tokens/colors';

import { useSoldierForm, useSoldierFormValue } from './soldier-form';
import { WriteIcon } from './write-icon';

/**
 * The limit for typing, not for what is shown. A name of 10 characters keeps a limit of 10; cut to
 * 8 it can't grow past 8, and from 7 down the limit stays at 7.
 */
const MAX_LENGTH = 7;
const caretColor = colorOf('semantic-fill-interactive-primary-pressed');

export function NameListItem() {
  const { t } = useTranslation();
  const { setValue } = useSoldierForm();
  const name = useSoldierFormValue('name');
  // Lets a press anywhere on the row put the caret in the input.
  const inputRef = useRef<PlatformTextInput>(null);
  const [isFocused, setIsFocused] = useState(false);

  return (
    // The input is what a keyboard or a screen reader uses; the row only makes it easier to hit.
    <List role="group" focusable={false} tabIndex={-1} onPress={() => inputRef.current?.focus()}>
      <ListTitle className={cn('font-medium text-body2', isFocused && 'text-semantic-text-primary')}>
        {t('이름')}
      </ListTitle>
      <TextInput
        ref={inputRef}
        aria-label={t('이름')}
        className="h-full min-w-0 flex-1 text-right text-[15px] text-semantic-text-neutral"
        value={name}
        onChange={(text) => setValue('name', text, { shouldDirty: true })}
        // A longer name from elsewhere stays as it is, and may only become shorter.
        maxLength={Math.max(MAX_LENGTH, name.length)}
        returnKeyType="done"
        selectionColor={caretColor}
        cursorColor={caretColor}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
      {!isFocused && <WriteIcon />}
      <ListDivider className={isFocused ? 'bg-semantic-line-primary' : undefined} />
    </List>
  );
}
