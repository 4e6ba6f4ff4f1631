/*
 * Draws the bar whose button opens a square cropper for the photo held in the profile form. The
 * form's value decides whether the button works, and local state decides whether the cropper is
 * mounted. A cut picture goes back into the form, while cancelling or failing leaves the form as
 * it was.
 */
import WandIcon from 'lucide-react-native/icons/wand-sparkles';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { BOTTOM_OFFSET } from '@/design/toast/toast-host';

import { isLibraryPhoto, useProfileForm, useProfileFormValue } from '../profile-form';

import { PhotoCropper } from './photo-cropper';

/**
 * Also goes into the dialog's offset, so that the message stands above the bar and not over it.
 */
const HEIGHT = 34;

/** Lets the person cut the chosen photo. */
export function EditBar({ isDisabled = false }: { isDisabled?: boolean }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { setValue } = useProfileForm();
  const photo = useProfileFormValue('profileImage');
  const [isOpen, setIsOpen] = useState(false);
  // A photo that came with the soldier's data has a null id, and the default portrait has no
  // address, so neither can be cut.
  const canEdit = !isDisabled && photo.uri !== null && isLibraryPhoto(photo);

  const close = () => setIsOpen(false);
  // The cropper covers the screen, so it goes away before the message comes.
  const fail = () => {
    close();
    AlertDialog.error({
      title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.'),
      bottomOffset: bottom + HEIGHT + BOTTOM_OFFSET,
    });
  };

  return (
    <View
      className="border-t border-semantic-line-normal bg-semantic-static-white"
      style={{ paddingBottom: bottom }}
    >
      <Pressable
        role="button"
        disabled={!canEdit}
        onPress={() => setIsOpen(true)}
        className="flex-row items-center justify-center gap-1 active:opacity-65"
        style={{ height: HEIGHT }}
      >
        <Icon
          as={WandIcon}
          className={cn('size-4', canEdit ? 'text-semantic-icon-neutral' : 'text-semantic-icon-assistive')}
        />
        <Text
          className={cn(
            'font-medium text-label2',
            canEdit ? 'text-semantic-text-neutral' : 'text-semantic-text-assistive',
          )}
        >
          {t('편집')}
        </Text>
      </Pressable>
      {isOpen && photo.uri !== null && (
        <PhotoCropper
          uri={photo.uri}
          onCancel={close}
          onFail={fail}
          onCut={(uri) => {
            // The same tile stays chosen.
            setValue('profileImage', { id: photo.id, uri });
            // From here on photo.uri is the cut picture: opening the cropper again cuts that one
            // further, until the tile is pressed anew.
            close();
          }}
        />
      )}
    </View>
  );
}
