import {
  createContext,
  type ReactNode,
  type Ref,
  type RefObject,
  use,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type GestureResponderEvent,
  type PressableProps,
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  View,
  type ViewProps,
} from 'react-native';

import { cn } from '../cn';
import { GesturePressable, type GesturePressableProps } from '../gesture-pressable';
import { Icon, type IconProps } from '../icon';
import { SlopPressable } from '../slop-pressable';
import { colorOf, colorOfClasses } from '../tokens/colors';
import { useFormField } from './form';
import { GestureTextInput } from './gesture-text-input';
import { inputHandle } from './input-handle';
import { SheetTextInput } from './sheet-text-input';
import { useTypedText } from './typed-text';

interface TextFieldContextValue {
  isDisabled: boolean;
  isError: boolean;
  variant: 'outline' | 'underline';
  textInputRef: RefObject<PlatformTextInput | null>;
  isBottomSheet: boolean;
  /** The text of the form field's label, which names the input. */
  labelId: string;
  /** The line below the field, which describes it. */
  messageId: string;
  errorMessage: string | undefined;
}

const TextFieldContext = createContext<TextFieldContextValue | undefined>(undefined);

export function useTextFieldContext() {
  const context = use(TextFieldContext);
  if (!context) throw new Error('Missing TextFieldContextProvider');
  return context;
}

interface TextFieldStore {
  isFocused: boolean;
  actions: { setIsFocused: (value: boolean) => void };
}

const TextFieldStoreContext = createContext<TextFieldStore | undefined>(undefined);

function useTextFieldStore() {
  const store = use(TextFieldStoreContext);
  if (!store) throw new Error('Missing TextFieldStoreProvider');
  return store;
}

export const useIsFocused = () => useTextFieldStore().isFocused;
export const useTextFieldActions = () => useTextFieldStore().actions;

export function TextFieldStoreProvider({ children }: { children: ReactNode }) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <TextFieldStoreContext value={{ isFocused, actions: { setIsFocused } }}>{children}</TextFieldStoreContext>
  );
}

interface TextFieldProps extends ViewProps {
  isDisabled?: boolean;
  isError?: boolean;
  variant?: 'outline' | 'underline';
  isBottomSheet?: boolean;
  className?: string | undefined;
}

/** The frame of a one-line input. It stands inside a `FormField` and shows that field's error. */
export function TextField({
  isDisabled = false,
  isError,
  variant = 'outline',
  isBottomSheet = false,
  ...props
}: TextFieldProps) {
  const { error, labelId, messageId } = useFormField();
  const textInputRef = useRef<PlatformTextInput>(null);
  const context = {
    isDisabled,
    isError: isError ?? error !== undefined,
    variant,
    textInputRef,
    isBottomSheet,
    labelId,
    messageId,
    errorMessage: error?.message,
  };
  return (
    <TextFieldContext value={context}>
      <TextFieldStoreProvider>
        <TextFieldBox {...props} />
      </TextFieldStoreProvider>
    </TextFieldContext>
  );
}

function TextFieldBox({ className, ...props }: ViewProps & { className?: string | undefined }) {
  const { isDisabled, isError, variant } = useTextFieldContext();
  const isFocused = useIsFocused();
  return (
    <View
      className={cn(
        'h-12 flex-row items-center gap-1.5 border-semantic-line-strong',
        variant === 'outline' ? 'rounded-xl border px-[11px]' : 'border-b px-3',
        isFocused && 'border-semantic-line-primary',
        isError && 'border-semantic-line-danger',
        isDisabled && 'border-semantic-line-strong bg-semantic-fill-disable',
        className,
      )}
      {...props}
    />
  );
}

export interface TextInputProps extends Omit<PlatformTextInputProps, 'onChange'> {
  ref?: Ref<PlatformTextInput>;
  onChange?: (text: string) => void;
  className?: string | undefined;
  placeholderClassName?: string;
  selectionClassName?: string;
  cursorClassName?: string;
}

const ASSISTIVE = colorOf('semantic-text-assistive');
const STRONG = colorOf('semantic-text-primary-strong');

/** What the plain input and that of a field have in common. */
function useInput({
  value,
  onChange,
  placeholderClassName,
  selectionClassName,
  cursorClassName,
  ...props
}: TextInputProps) {
  return {
    allowFontScaling: false,
    placeholderTextColor: colorOfClasses(placeholderClassName) ?? ASSISTIVE,
    selectionColor: colorOfClasses(selectionClassName) ?? STRONG,
    cursorColor: colorOfClasses(cursorClassName) ?? STRONG,
    ...useTypedText(value, onChange),
    ...props,
  };
}

// The phone's own fields have an inner space of their own unless told otherwise.
const inputClasses = 'web:outline-none p-0 font-regular text-[16px] text-semantic-text-normal';

/** An input without a frame. */
export function TextInput({ ref, className, ...props }: TextInputProps) {
  const view = useRef<PlatformTextInput>(null);
  useImperativeHandle(ref, () => inputHandle(view.current as PlatformTextInput), []);
  return <PlatformTextInput ref={view} {...useInput(props)} className={cn(inputClasses, className)} />;
}

type InputView = typeof PlatformTextInput;

function useFieldInput({ ref, className, onFocus, onBlur, ...props }: TextInputProps) {
  const { isDisabled, isError, labelId, messageId, errorMessage, textInputRef } = useTextFieldContext();
  const { setIsFocused } = useTextFieldActions();
  useImperativeHandle(ref, () => inputHandle(textInputRef.current as PlatformTextInput), [textInputRef]);
  return {
    editable: !isDisabled,
    'aria-invalid': isError,
    // In a browser the field points at the line below it; the phone is told the words.
    'aria-describedby': messageId,
    accessibilityHint: errorMessage,
    ...(props['aria-label'] === undefined && { 'aria-labelledby': labelId }),
    ...useInput(props),
    ref: textInputRef,
    onFocus: ((event) => {
      setIsFocused(true);
      onFocus?.(event);
    }) satisfies PlatformTextInputProps['onFocus'],
    onBlur: ((event) => {
      setIsFocused(false);
      onBlur?.(event);
    }) satisfies PlatformTextInputProps['onBlur'],
    className: cn(
      'h-full min-w-0 flex-1',
      inputClasses,
      isDisabled && 'text-semantic-text-assistive',
      className,
    ),
  };
}

export function TextFieldInput(props: TextInputProps) {
  const { isBottomSheet } = useTextFieldContext();
  const Input = isBottomSheet ? (SheetTextInput as unknown as InputView) : PlatformTextInput;
  return <Input {...useFieldInput(props)} />;
}

/** The same input for containers that the gesture system drives. */
export function TextFieldInputGesture(props: TextInputProps) {
  const { isBottomSheet } = useTextFieldContext();
  const Input = (isBottomSheet ? SheetTextInput : GestureTextInput) as unknown as InputView;
  return <Input {...useFieldInput(props)} />;
}

export function TextFieldIcon({ className, ...props }: IconProps) {
  return <Icon className={cn('size-4', className)} {...props} />;
}

interface TextFieldIconButtonProps extends PressableProps {
  className?: string | undefined;
}

/** Focuses the input before its own action, so that a clear button leaves the emptied field ready. */
export function TextFieldIconButton({ onPress, ...props }: TextFieldIconButtonProps) {
  const { textInputRef } = useTextFieldContext();
  const press = (event: GestureResponderEvent) => {
    textInputRef.current?.focus();
    onPress?.(event);
  };
  return <SlopPressable role="button" hitSlop={6} onPress={press} {...props} />;
}

export function TextFieldIconButtonGesture({ onPress, ...props }: GesturePressableProps) {
  const { textInputRef } = useTextFieldContext();
  const press: GesturePressableProps['onPress'] = (event) => {
    textInputRef.current?.focus();
    onPress?.(event);
  };
  return <GesturePressable hitSlop={6} onPress={press} {...props} />;
}
