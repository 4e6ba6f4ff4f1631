/*
 * Shows the chosen profile photo in a circle and lets the user pick another by pressing it. The
 * form holds the photo's local address, and the upload waits until the request is sent. A failed
 * pick shows an alert and leaves the earlier photo in place.
 */
import CameraIcon from 'lucide-react-native/icons/camera';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { ProfileBear } from '@/design/art/bear';
import { FadeInImage } from '@/design/fade-in-image';
import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { windowSize } from '@/design/window-size';
import { pickSquarePhoto } from '@/device/photo-picker';

import { useChangeField, useRequestCelebrityFormValue } from './request-celebrity-form';

/**
 * Worked out once, when the module loads, so it doesn't follow a later change of the window. A
 * width of 375 gives just under 100.
 */
const SIZE = windowSize.width * 0.26666133333333336;

export function ProfileImageListItem() {
  const { t } = useTranslation();
  const changeField = useChangeField();
  const profileImage = useRequestCelebrityFormValue('profileImage');

  const pick = async () => {
    // A failure becomes null, which sets it apart from the other empty results below.
    const uri = await pickSquarePhoto().catch(() => null);
    // Only null leads to the alert. Any other empty result changes nothing and says nothing.
    if (uri) changeField('profileImage', uri);
    else if (uri === null) {
      AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
    }
  };

  return (
    <Pressable
      role="button"
      aria-label={t('프로필 사진')}
      className="my-6 self-center"
      onPress={() => void pick()}
    >
      <View className="overflow-hidden rounded-full" style={{ width: SIZE, height: SIZE }}>
        {/* Behind the photo, too: that of a draft can be gone. */}
        <ProfileBear size={SIZE} />
        {profileImage !== undefined && (
          <View className="absolute inset-0">
            <FadeInImage
              key={profileImage}
              source={profileImage}
              autoplay={false}
              style={{ width: SIZE, height: SIZE }}
            />
          </View>
        )}
      </View>
      <Text className="absolute -right-1 top-0 text-semantic-text-danger text-title3">*</Text>
      <View className="absolute bottom-0 right-0 size-8 items-center justify-center rounded-full border-2 border-semantic-static-white bg-semantic-icon-alternative">
        <Icon as={CameraIcon} className="size-4 text-semantic-static-white" />
      </View>
    </Pressable>
  );
}
