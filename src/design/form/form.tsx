import { type ComponentProps, createContext, use, useId } from 'react';
import {
  Controller,
  type ControllerProps,
  type FieldPath,
  type FieldValues,
  FormProvider,
  useFormContext,
  useFormState,
} from 'react-hook-form';
import { Pressable, type PressableProps, View, type ViewProps } from 'react-native';

import { cn } from '../cn';
import { Text, TextClassContext, type TextProps } from '../text/text';

export const Form = FormProvider;

const FormFieldContext = createContext<{ name: string; labelId: string; messageId: string } | undefined>(
  undefined,
);

export function FormField<
  Values extends FieldValues = FieldValues,
  Name extends FieldPath<Values> = FieldPath<Values>,
  Transformed = Values,
>(props: ControllerProps<Values, Name, Transformed>) {
  return (
    <FormFieldContext value={{ name: props.name, labelId: useId(), messageId: useId() }}>
      <Controller {...props} />
    </FormFieldContext>
  );
}

/** Name and state of the field that the nearest `FormField` names. */
export function useFormField() {
  const field = use(FormFieldContext);
  const { getFieldState, control } = useFormContext();
  const formState = useFormState({ control, name: field?.name });
  if (!field) throw new Error('useFormField should be used within <FormField>');
  return { ...field, ...getFieldState(field.name, formState) };
}

interface FormItemProps extends ViewProps {
  className?: string | undefined;
}

export function FormItem(props: FormItemProps) {
  return <View {...props} />;
}

interface FormLabelProps extends Omit<PressableProps, 'children'> {
  children?: TextProps['children'];
  variant?: 'default' | 'required' | 'optional';
  className?: string | undefined;
}

export function FormLabel({ variant = 'default', className, children, ...props }: FormLabelProps) {
  const labelId = use(FormFieldContext)?.labelId;
  return (
    <TextClassContext value="text-caption1">
      <Pressable
        className={cn('mb-0.5 flex-row', className)}
        {...(props.onPress ? { role: 'button' } : { tabIndex: -1 })}
        {...props}
      >
        <Text nativeID={labelId} className="text-semantic-text-normal">
          {children}
        </Text>
        {variant === 'required' && <Text className="text-semantic-text-danger">*</Text>}
        {variant === 'optional' && <Text className="text-semantic-text-assistive">(선택)</Text>}
      </Pressable>
    </TextClassContext>
  );
}

const helpColors = {
  default: 'text-semantic-text-normal',
  success: 'text-semantic-text-primary-strong',
  error: 'text-semantic-text-danger-strong',
};

interface HelpMessageProps extends TextProps {
  variant?: keyof typeof helpColors;
}

export function HelpMessage({ variant = 'default', className, ...props }: HelpMessageProps) {
  return <Text className={cn('mt-1 text-caption1', helpColors[variant], className)} {...props} />;
}

/** The help text of a valid field, or what is wrong with an invalid one. */
export function FormMessage({ children, ...props }: ComponentProps<typeof HelpMessage>) {
  const { error, messageId } = useFormField();
  return (
    <HelpMessage
      id={messageId}
      variant={error ? 'error' : 'default'}
      role={error ? 'alert' : undefined}
      {...props}
    >
      {error ? error.message : children}
    </HelpMessage>
  );
}
