import CheckIcon from 'lucide-react-native/icons/check';
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import { createContext, type Ref, use, useLayoutEffect, useState } from 'react';
import { Pressable, type PressableProps, View, type ViewProps } from 'react-native';

import { cn } from '../cn';
import { Icon, type IconProps } from '../icon';
import { Text, type TextProps } from '../text/text';

type ListSize = 'md' | 'lg' | 'xl';

export const LIST_MD_HEIGHT = 48;

export const ListContext = createContext<{ size: ListSize } | null>(null);

export function useListContext() {
  const context = use(ListContext);
  if (!context) throw new Error('Missing ListContextProvider');
  return context;
}

/** Tells the row that it holds the check mark of the chosen one. */
const CheckContext = createContext<((hasCheck: boolean) => void) | null>(null);

export interface ListProps extends PressableProps {
  size?: ListSize;
  ref?: Ref<View>;
}

const ROWS = { md: 'h-12 gap-1.5', lg: 'h-16 gap-2', xl: 'h-[72px] gap-2' };

export function List({ size = 'md', className, ...props }: ListProps) {
  const [hasCheck, setHasCheck] = useState(false);
  const { role = props.onPress && 'button', 'aria-selected': isChosen = hasCheck || undefined } = props;
  return (
    <ListContext value={{ size }}>
      <CheckContext value={setHasCheck}>
        <Pressable
          // A row that does nothing is no button, and no stop for the keyboard.
          {...(props.onPress ? { role: 'button' } : { focusable: false, tabIndex: -1 })}
          className={cn('w-full flex-row items-center px-4', ROWS[size], className)}
          {...props}
          // Said in the phone's way and in the browser's, where a button is never "selected".
          {...(role === 'button' && { 'aria-selected': isChosen, 'aria-pressed': isChosen })}
        />
      </CheckContext>
    </ListContext>
  );
}

export function ListBody({ className, ...props }: ViewProps) {
  const { size } = useListContext();
  return <View className={cn('flex-1', size !== 'md' && 'gap-0.5', className)} {...props} />;
}

export function ListTitle({ className, ...props }: TextProps) {
  const { size } = useListContext();
  return (
    <Text
      numberOfLines={1}
      className={cn(
        'text-semantic-text-neutral',
        size === 'md' ? 'text-body1' : 'font-semibold text-title3',
        className,
      )}
      {...props}
    />
  );
}

export function ListDescription({ className, ...props }: TextProps) {
  const { size } = useListContext();
  return (
    <Text
      numberOfLines={1}
      className={cn(
        'text-semantic-text-assistive',
        size === 'md' ? 'text-caption1' : 'text-label2',
        className,
      )}
      {...props}
    />
  );
}

const LOADING_FILL = 'bg-semantic-fill-interactive-quaternary';

export function ListTitleLoading() {
  const { size } = useListContext();
  return (
    <View className="h-6">
      <View className={cn('w-16', LOADING_FILL, size === 'md' ? 'h-4' : 'h-[17px]')} />
    </View>
  );
}

export function ListDescriptionLoading() {
  const { size } = useListContext();
  return (
    <View className={size === 'md' ? 'h-4' : 'h-[18px]'}>
      <View className={cn('w-24', LOADING_FILL, size === 'md' ? 'h-3' : 'h-3.5')} />
    </View>
  );
}

export function ListLeftIcon({ className, ...props }: IconProps) {
  return <Icon className={cn('size-6 text-semantic-icon-normal', className)} {...props} />;
}

export function ListRightIcon({ className, ...props }: IconProps) {
  return <Icon className={cn('size-4 text-semantic-icon-normal', className)} {...props} />;
}

export function ListRightCheckIcon({ className }: { className?: string }) {
  const setHasCheck = use(CheckContext);
  useLayoutEffect(() => {
    setHasCheck?.(true);
    return () => setHasCheck?.(false);
  }, [setHasCheck]);
  return <ListRightIcon as={CheckIcon} className={cn('text-semantic-icon-primary', className)} />;
}

export function ListRightChevronIcon() {
  return <ListRightIcon as={ChevronRightIcon} className="text-semantic-icon-assistive" />;
}

export function ListRightText({ className, ...props }: TextProps) {
  return <Text className={cn('text-body1 text-semantic-text-alternative', className)} {...props} />;
}

export function ListDivider({ className }: { className?: string }) {
  return <View className={cn('absolute bottom-0 left-2 right-2 h-px bg-semantic-line-normal', className)} />;
}
