/*
 * Asks what to do with a photo that is already there: choose another from the album or return to
 * the default portrait. It changes nothing itself; both choices go to the caller through
 * callbacks, and the caller opens the sheet through the ref it passes in.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { TextButton, TextButtonText } from '@/design/button/text-button';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetBodyText,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';

interface ChangeProfileImageBottomSheetProps {
  ref: ReturnType<typeof useBottomSheetRef>;
  onSelectFromAlbumButtonClick: () => void;
  /** Closes the sheet itself, since it may have to ask first. */
  onResetToDefaultImageButtonClick: () => void;
}

/**
 * The two buttons differ in who closes the sheet: the album button does it here, while the reset
 * button leaves it to its callback.
 */
export function ChangeProfileImageBottomSheet({
  ref,
  onSelectFromAlbumButtonClick,
  onResetToDefaultImageButtonClick,
}: ChangeProfileImageBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView>
        <BottomSheetHeader>
          <BottomSheetHeaderText>{t('프로필 사진 변경')}</BottomSheetHeaderText>
        </BottomSheetHeader>
        <BottomSheetBody variant="text">
          <BottomSheetBodyText>{t('프로필 사진을 변경하시겠습니까?')}</BottomSheetBodyText>
        </BottomSheetBody>
        <BottomSheetFooter>
          <SolidButton
            size="xl"
            onPress={() => {
              // The callback isn't waited for, so the sheet closes while the album is being
              // opened.
              onSelectFromAlbumButtonClick();
              ref.current?.dismiss();
            }}
          >
            <SolidButtonText>{t('앨범에서 선택')}</SolidButtonText>
          </SolidButton>
          <TextButton variant="tertiary" onPress={onResetToDefaultImageButtonClick}>
            <TextButtonText>{t('기본 이미지로 변경')}</TextButtonText>
          </TextButton>
        </BottomSheetFooter>
      </BottomSheetView>
    </BottomSheet>
  );
}
