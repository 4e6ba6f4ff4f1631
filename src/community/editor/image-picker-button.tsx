/*
 * Opens the photo picker and adds what was picked to the post's images, within the limit of
 * MAX_IMAGES. Failures of picking go to the common handler.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import { Pressable } from 'react-native';

import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { pickPhotos } from '@/device/photo-picker';
import { useHandleFailure } from '@/frame/errors/handlers';

import { usePostForm } from './post-form';
import { MAX_IMAGES, usePostImages } from './use-post-images';

export function ImagePickerButton() {
  const { getValues } = usePostForm();
  const { add } = usePostImages();
  const handleFailure = useHandleFailure();
  const warn = () => AlertDialog.warning({ title: `사진은 ${MAX_IMAGES}개까지 등록 가능합니다.` });
  // A function and not a value, because the count is needed afresh after the picker has closed. It
  // reads the form directly, without subscribing to it.
  const room = () => MAX_IMAGES - getValues('images').length;

  const pick = async () => {
    if (room() <= 0) return warn();
    const photos = await pickPhotos(room());
    // The picker may answer with more than there is room for. With room for 3 and 5 picked, the
    // warning shows and the first 3 are added.
    if (photos.length > room()) warn();
    if (photos.length > 0) add(photos.slice(0, room()));
  };
  return (
    <Pressable
      role="button"
      onPress={() => void pick().catch(handleFailure)}
      className="h-12 flex-row items-center gap-1.5 border-t border-semantic-line-normal bg-semantic-background-normal px-4"
    >
      <Icon as={ImageIcon} className="size-5 text-semantic-icon-neutral" />
      <Text className="text-label1">사진</Text>
    </Pressable>
  );
}
