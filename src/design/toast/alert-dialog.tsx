import CloseIcon from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { type Glyph, Icon } from '../icon';
import { SlopPressable } from '../slop-pressable';
import { Text, TextClassContext } from '../text/text';
import { CircleCheckColorIcon, CircleExclamationColorIcon, CircleXColorIcon } from './color-icons';
import { hideToast, showToast, type ToastConfig, type ToastOptions, type ToastViewProps } from './toast-host';

type Variant = 'success' | 'warning' | 'error';

const icons: Record<Variant, Glyph> = {
  success: CircleCheckColorIcon,
  warning: CircleExclamationColorIcon,
  error: CircleXColorIcon,
};

function AlertDialogView({ variant, text1, text2, hide }: ToastViewProps & { variant: Variant }) {
  const { t } = useTranslation();
  return (
    // What lies below would shine through the words.
    <View className="mx-2 overflow-hidden rounded-md bg-semantic-background-normal">
      <View className="flex-row items-center gap-1.5 bg-semantic-background-dimmer px-4 py-3">
        <Icon as={icons[variant]} className="size-5" />
        <TextClassContext value="text-semantic-text-inverse text-label2">
          <View className="flex-1 gap-0.5">
            {!!text1 && <Text className="font-semibold">{text1}</Text>}
            {!!text2 && <Text>{text2}</Text>}
          </View>
        </TextClassContext>
        <SlopPressable
          role="button"
          aria-label={t('닫기')}
          hitSlop={6}
          onPress={hide}
          className="items-center justify-center self-stretch"
        >
          <Icon as={CloseIcon} className="size-4 text-semantic-icon-alternative" />
        </SlopPressable>
      </View>
    </View>
  );
}

export const alertDialogHostConfig: ToastConfig = {
  'alert-dialog-success': (view) => <AlertDialogView variant="success" {...view} />,
  'alert-dialog-warning': (view) => <AlertDialogView variant="warning" {...view} />,
  'alert-dialog-error': (view) => <AlertDialogView variant="error" {...view} />,
};

export interface AlertDialogOptions extends Omit<ToastOptions, 'text1' | 'text2' | 'type' | 'props'> {
  title?: string;
  description?: string;
}

const show =
  (variant: Variant) =>
  ({ title, description, ...options }: AlertDialogOptions) =>
    showToast({
      type: `alert-dialog-${variant}`,
      text1: title,
      text2: description,
      visibilityTime: 1500,
      ...options,
    });

/** Reports how an action went. Callable from anywhere, also outside of views. */
export const AlertDialog = {
  success: show('success'),
  warning: show('warning'),
  error: show('error'),
  hide: () => hideToast(),
};
