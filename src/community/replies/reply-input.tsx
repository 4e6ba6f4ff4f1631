import { useRef, useState } from 'react';
import { type TextInput as PlatformTextInput, View } from 'react-native';

import { cn } from '@/design/cn';
import { useControllableState } from '@/design/controllable-state';
import { TextInput, type TextInputProps } from '@/design/form/text-field';
import { useContentHeight } from '@/design/form/use-content-height';
import { Icon } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';

import { SendIcon } from './icons';

export const ReplyTextInputStyles = {
  LINE_HEIGHT: 18,
  INPUT_VERTICAL_PADDING: 10,
  DEFAULT_INPUT_HEIGHT: 38,
};
const { LINE_HEIGHT, INPUT_VERTICAL_PADDING, DEFAULT_INPUT_HEIGHT } = ReplyTextInputStyles;
const MAX_LINES = 4;

/** One line high; while it has the focus it grows with its text. */
export function ReplyTextInput({
  placeholder = '서로를 존중하는 댓글을 남겨주세요.',
  value = '',
  className,
  ...props
}: TextInputProps) {
  const input = useRef<PlatformTextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [grownHeight, setGrownHeight] = useState(DEFAULT_INPUT_HEIGHT);
  const contentHeight = useContentHeight(input, value, (height) => {
    const lines = Math.round((height - 2 * INPUT_VERTICAL_PADDING) / LINE_HEIGHT);
    // Further lines scroll inside the box.
    if (lines <= MAX_LINES) setGrownHeight(Math.max(lines, 1) * LINE_HEIGHT + 2 * INPUT_VERTICAL_PADDING);
  });

  const focus = () => {
    setIsFocused(true);
    // A browser puts the cursor where it was pressed, but only after this.
    if (value) requestAnimationFrame(() => input.current?.setSelection(value.length, value.length));
  };

  return (
    <TextInput
      ref={input}
      multiline
      value={value}
      placeholder={placeholder}
      aria-label={placeholder}
      textAlignVertical="top"
      onFocus={focus}
      onBlur={() => setIsFocused(false)}
      {...contentHeight}
      className={cn('min-w-0 flex-1 text-[14px]', className)}
      style={{
        height: isFocused ? grownHeight : DEFAULT_INPUT_HEIGHT,
        lineHeight: LINE_HEIGHT,
        paddingVertical: INPUT_VERTICAL_PADDING,
      }}
      {...props}
    />
  );
}

interface ReplyInputProps {
  value?: string;
  defaultValue?: string;
  onChange?: (text: string) => void;
  placeholder?: string;
  disabled?: boolean;
  onSubmit?: () => void;
}

/** The bar in which a reply is written. */
export function ReplyInput({
  value,
  defaultValue = '',
  onChange,
  placeholder,
  disabled = false,
  onSubmit,
}: ReplyInputProps) {
  const [text, setText] = useControllableState({ value, defaultValue, onChange });
  return (
    <View className="border-t border-semantic-line-normal bg-semantic-background-normal px-4 py-2">
      <View
        className={cn(
          'flex-row items-end rounded-[20px] border border-semantic-line-strong pl-3.5',
          disabled && 'bg-semantic-fill-disable',
        )}
      >
        <ReplyTextInput
          value={text}
          onChange={setText}
          editable={!disabled}
          {...(placeholder !== undefined && { placeholder })}
        />
        <SlopPressable
          role="button"
          aria-label="보내기"
          disabled={disabled}
          hitSlop={4}
          onPress={onSubmit}
          className="h-[38px] w-11 items-center justify-center"
        >
          <Icon
            as={SendIcon}
            className={cn('size-5', text ? 'text-semantic-icon-primary' : 'text-semantic-icon-assistive')}
          />
        </SlopPressable>
      </View>
    </View>
  );
}
