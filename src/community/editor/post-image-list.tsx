/*
 * Lists the pictures of the post with their upload state, a button to take each out and a field
 * for its caption. The list comes from the form's images field, and changes go back through
 * usePostImages by the picture's id. A picture's status decides what is drawn over and under it.
 */
import { View } from 'react-native';

import { ClearIcon } from '@/design/form/clear-icon';
import { TextInput } from '@/design/form/text-field';
import { Icon } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';
import { Spinner } from '@/design/spinner';
import { Text } from '@/design/text/text';

import { AspectRatioImage } from '../post-detail/aspect-ratio-image';

import { usePostField } from './post-form';
import type { PostFormImage } from './post-form-schema';
import { usePostImages } from './use-post-images';

export function PostImageList({ isDisabled }: { isDisabled: boolean }) {
  // Subscribes to the field, so a new upload status or a removed picture draws the list again.
  const [images] = usePostField('images');
  const { describe, remove } = usePostImages();
  if (images.length === 0) return null;
  // The id serves as key and for changes, the place only for the spoken name. When the first of
  // three is taken out, the second becomes "사진 1" but keeps its row and its caption. The caption
  // field shows only once the upload has succeeded.
  return (
    <View className="gap-4 px-4 pb-4">
      {images.map(({ id, caption, ...image }, index) => (
        <View key={id}>
          <PostImage {...image} name={`사진 ${index + 1}`} onRemoveButtonPress={() => remove(id)} />
          {image.status === 'SUCCESS' && (
            <TextInput
              aria-label={`사진 ${index + 1} 설명`}
              placeholder="이미지에 대한 설명을 입력해주세요. (선택)"
              value={caption}
              onChange={(text) => describe(id, text)}
              editable={!isDisabled}
              className="py-2 text-label2 text-semantic-text-alternative"
            />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The id and caption stay with the list; a picture only learns its name and what to call when it
 * is taken out.
 */
interface PostImageProps extends Pick<PostFormImage, 'uri' | 'aspectRatio' | 'status'> {
  name: string;
  onRemoveButtonPress: () => void;
}

/**
 * UPLOADING shows a spinner and no remove button, ERROR shows a message and the button, SUCCESS
 * the button alone. A null uri leaves an empty square, so the row keeps its height and can still
 * be removed. Without an aspectRatio, AspectRatioImage starts as a square and takes the picture's
 * own ratio on load.
 */
function PostImage({ uri, aspectRatio, status, name, onRemoveButtonPress }: PostImageProps) {
  return (
    <View className="overflow-hidden rounded-lg bg-semantic-fill-interactive-quaternary">
      {uri === null ? (
        <View className="aspect-square" />
      ) : (
        <AspectRatioImage uri={uri} {...(aspectRatio !== undefined && { aspectRatio })} />
      )}
      {status !== 'SUCCESS' && (
        <View className="absolute inset-0 items-center justify-center bg-[rgba(0,0,0,0.6)] p-4">
          {status === 'UPLOADING' ? (
            <Spinner
              size="large"
              className="text-semantic-static-white"
              aria-label="이미지를 올리고 있어요."
            />
          ) : (
            <Text className="text-center font-semibold text-title2 text-semantic-text-inverse">
              업로드에 실패한 사진이에요
            </Text>
          )}
        </View>
      )}
      {status !== 'UPLOADING' && (
        <SlopPressable
          role="button"
          aria-label={`${name} 빼기`}
          hitSlop={8}
          onPress={onRemoveButtonPress}
          className="absolute left-2 top-2"
        >
          <Icon as={ClearIcon} className="text-semantic-icon-neutral" />
        </SlopPressable>
      )}
    </View>
  );
}
