import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, View } from 'react-native';

import { cn } from '../cn';
import { Icon } from '../icon';
import { Text, TextClassContext, type TextProps } from '../text/text';
import { hideToast, showToast, type ToastConfig, type ToastOptions, type ToastViewProps } from './toast-host';

interface ToastExtras {
  /** Drawn at the right end: an undo button, or a chevron that leads to the result. */
  right?: ReactNode;
  onPress?: (() => void) | undefined;
}

function ToastView({ text1, text2, props: { right, onPress } }: ToastViewProps<ToastExtras>) {
  return (
    // What lies below would shine through the words.
    <View className="mx-2 overflow-hidden rounded-lg bg-semantic-background-normal">
      <Pressable
        {...(onPress ? { role: 'button' } : { accessible: false, tabIndex: -1 })}
        onPress={() => onPress?.()}
        className="flex-row items-center bg-semantic-background-dimmer px-2 py-2.5"
      >
        <TextClassContext value="text-semantic-text-inverse">
          <View className="flex-1 gap-0.5 px-2">
            {!!text1 && <Text className="font-semibold text-label1">{text1}</Text>}
            {!!text2 && <Text className="text-label2">{text2}</Text>}
          </View>
        </TextClassContext>
        {right}
      </Pressable>
    </View>
  );
}

export const toastHostConfig: ToastConfig = {
  toast: (view) => <ToastView {...(view as ToastViewProps<ToastExtras>)} />,
};

export interface ToastShowOptions extends Omit<ToastOptions, 'text1' | 'text2' | 'type'>, ToastExtras {
  title?: string;
  description?: string;
}

/** A neutral message. Callable from anywhere, also outside of views. */
export const Toast = {
  /** Shown one turn later, so that a `hide` in the same step takes away the old toast only. */
  show: ({ title, description, right, onPress, ...options }: ToastShowOptions) => {
    setTimeout(() =>
      showToast({
        type: 'toast',
        text1: title,
        text2: description,
        visibilityTime: 2000,
        ...options,
        props: { right, onPress },
      }),
    );
  },
  hide: () => hideToast(),
};

export function ToastButton({ className, ...props }: PressableProps & { className?: string }) {
  return <Pressable role="button" className={cn('px-2 py-[3px]', className)} {...props} />;
}

export function ToastButtonText({ className, ...props }: TextProps) {
  return (
    <Text className={cn('font-semibold text-label2 text-semantic-text-primary', className)} {...props} />
  );
}

export function ToastRightChevron() {
  return (
    <View className="h-6 w-8 items-center justify-center">
      <Icon as={ChevronRightIcon} className="size-4 text-semantic-icon-alternative" />
    </View>
  );
}
