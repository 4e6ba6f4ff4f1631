/*
 * Shows the mailbox's picture as a round button and writes the user's choice into the form's
 * imageUri. Only the form value changes here; a picked photo stays a local address until the form
 * is saved. The form comes from context, so this has to be rendered inside the form's provider.
 */
import CameraIcon from 'lucide-react-native/icons/camera';
import { useController, useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { useActionSheet } from '@/design/action-sheet';
import { Icon } from '@/design/icon';
import { RoundPhoto } from '@/design/round-photo';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { pickSquarePhoto } from '@/device/photo-picker';

import type { EditMailboxFormValues } from './form-schema';

export function ImageField({ isDisabled }: { isDisabled: boolean }) {
  const { t } = useTranslation();
  const { control } = useFormContext<EditMailboxFormValues>();
  const { field } = useController({ control, name: 'imageUri' });
  const choose = useActionSheet();

  const pickImage = async () => {
    // A rejection becomes null and shows the dialog. An undefined result passes both tests and
    // leaves the current picture alone.
    const uri = await pickSquarePhoto().catch(() => null);
    if (uri) field.onChange(uri);
    else if (uri === null) {
      AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
    }
  };

  const press = () => {
    // With no picture set there is nothing to reset, so the sheet is skipped and the picker opens
    // at once.
    if (field.value === null) return void pickImage();
    choose(
      {
        options: ['앨범에서 선택', '기본 이미지로 변경', '닫기'],
        cancelButtonIndex: 2,
        destructiveButtonIndex: 1,
      },
      (index) => {
        // These numbers are positions in the options above, as are the cancel and destructive
        // indexes; reordering the options means changing them all. Index 2 closes the sheet and
        // changes nothing.
        if (index === 0) void pickImage();
        if (index === 1) field.onChange(null);
      },
    );
  };

  return (
    <Pressable
      role="button"
      aria-label="편지함 사진 변경"
      disabled={isDisabled}
      onPress={press}
      className="self-center"
    >
      <RoundPhoto source={field.value} size={100} />
      <View className="absolute bottom-0 right-0 size-7 items-center justify-center rounded-full border border-semantic-line-normal bg-semantic-static-white">
        <Icon as={CameraIcon} className="size-4 text-semantic-icon-neutral" />
      </View>
    </Pressable>
  );
}
