/*
 * Supplies the layout and looks that the rows of the request form share: a container, a title, a
 * text field and a button that opens a choice. Nothing here reads or writes the form; values,
 * errors and handlers come in as props from the rows.
 */
import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import type { ComponentProps } from 'react';
import { Pressable, type PressableProps, View, type ViewProps } from 'react-native';

import { cn } from '@/design/cn';
import { FormLabel } from '@/design/form/form';
import { TextField } from '@/design/form/text-field';
import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';

/** A row of the request form: its title above its control. */
export function CelebrityFormItem({ className, ...props }: ViewProps) {
  return <View className={cn('gap-1 px-4', className)} {...props} />;
}

interface TitleProps {
  isRequired?: boolean;
  children: string;
}

export function CelebrityFormItemTitle({ isRequired = false, children }: TitleProps) {
  // Changes the label's looks only. Whether a field must be filled in is decided by the schema, so
  // the two have to be kept in step by hand.
  return <FormLabel variant={isRequired ? 'required' : 'default'}>{children}</FormLabel>;
}

/** Doesn't follow the field's own errors: a field that is only empty looks like any other. */
export function CelebrityFormItemTextField({ isError = false, ...props }: ComponentProps<typeof TextField>) {
  return <TextField isError={isError} {...props} />;
}

export function CelebrityFormItemSelectButton({ children, className, ...props }: PressableProps) {
  return (
    <Pressable
      role="button"
      className={cn(
        'h-12 flex-row items-center gap-1.5 rounded-xl border border-semantic-line-strong px-[11px]',
        className,
      )}
      {...props}
    >
      <>{children}</>
      <Icon as={ChevronDownIcon} className="size-4 text-semantic-icon-alternative" />
    </Pressable>
  );
}

interface SelectButtonTextProps {
  value: string | undefined;
  placeholder?: string;
}

export function CelebrityFormItemSelectButtonText({ value, placeholder }: SelectButtonTextProps) {
  // Only undefined counts as nothing chosen and gets the paler colour and the placeholder; an
  // empty string would be shown as it is. The text takes the free width, which keeps the chevron
  // at the far end.
  return (
    <Text numberOfLines={1} className={cn('flex-1', value === undefined && 'text-semantic-text-assistive')}>
      {value ?? placeholder}
    </Text>
  );
}
