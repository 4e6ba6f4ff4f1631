/*
 * Draws the soldier's photo in a circle, or a bear when there is none, with the chosen theme's
 * frame laid over it and a reset button in the corner. Photo and frame are read from the profile
 * form, and the reset button writes back to those same two fields. Nothing is sent to the server
 * from here; a reset counts only once the form is saved.
 */
import RefreshIcon from 'lucide-react-native/icons/rotate-cw';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { useActionSheet } from '@/design/action-sheet';
import { ProfileBear } from '@/design/art/bear';
import { FadeInImage } from '@/design/fade-in-image';
import { Icon } from '@/design/icon';
import { useWindowSize } from '@/design/window-size';
import { getProfileThemeSize } from '@/soldiers/photo/profile-sizes';

import { NO_PHOTO, useProfileForm, useProfileFormValue } from './profile-form';

/** A share of the width that a phone of the window's height would have at most. */
function usePhotoSize() {
  const { width, height } = useWindowSize();
  // A 390 by 844 window keeps its own width, as 844 * 9 / 16 is 474.75, and gives about 147. A
  // 1024 by 768 one is held to 432 and gives about 163. Heights under 640 count as 640.
  return Math.min(width, (Math.max(height, 640) * 9) / 16) * 0.3767253333333333;
}

/** The soldier as they will look. */
export function ProfilePreview() {
  const { uri } = useProfileFormValue('profileImage');
  const frameUrl = useProfileFormValue('profileTheme')?.imageUrl;
  const photoSize = usePhotoSize();
  const frameSize = getProfileThemeSize({ imageSize: photoSize });
  const photoStyle = { width: photoSize, height: photoSize };
  const frameStyle = { width: frameSize, height: frameSize };
  // Centres the frame on the photo. A frame larger than the photo gets a negative inset and
  // overhangs evenly: 100 and 120 give -10. It is drawn outside the clipped circle, so the
  // overhang stays visible.
  const frameInset = (photoSize - frameSize) / 2;
  return (
    <View className="flex-1 items-center justify-center bg-semantic-background-neutral">
      <View style={photoStyle}>
        <View className="overflow-hidden rounded-full" style={photoStyle}>
          {uri === null ? (
            <ProfileBear size={photoSize} />
          ) : (
            // Another photo fades in anew.
            <FadeInImage key={uri} source={uri} contentFit="cover" style={photoStyle} />
          )}
        </View>
        {!!frameUrl && (
          <View className="pointer-events-none absolute" style={{ left: frameInset, top: frameInset }}>
            <FadeInImage key={frameUrl} source={frameUrl} contentFit="cover" style={frameStyle} />
          </View>
        )}
        <ResetButton />
      </View>
    </View>
  );
}

function ResetButton() {
  const { t } = useTranslation();
  const { setValue } = useProfileForm();
  const choose = useActionSheet();

  const ask = () =>
    choose(
      {
        title: t('초기화 설정'),
        options: [t('사진 초기화'), t('테마 초기화'), t('모두 초기화'), t('취소')],
        cancelButtonIndex: 3,
      },
      (index) => {
        // The indexes follow the order of the options above, so both must change together. Index 2
        // meets both conditions and clears both fields; cancel, 3, meets neither.
        if (index === 0 || index === 2) setValue('profileImage', NO_PHOTO);
        if (index === 1 || index === 2) setValue('profileTheme', null);
      },
    );

  return (
    <Pressable
      role="button"
      aria-label={t('초기화 설정')}
      hitSlop={8}
      onPress={ask}
      className="absolute bottom-0 right-0 size-8 items-center justify-center rounded-full border border-semantic-line-strong bg-semantic-static-white active:bg-semantic-fill-interactive-quaternary"
    >
      <Icon as={RefreshIcon} className="size-4 text-semantic-icon-neutral" />
    </Pressable>
  );
}
