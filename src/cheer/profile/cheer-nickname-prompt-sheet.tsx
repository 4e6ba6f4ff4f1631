/*
 * Asks a user without a cheer name to make a profile, or to leave it for later. The sheet owns no
 * state: the caller holds the ref and presents it, as useProfileGate does when there is no name.
 * From there one button closes the sheet with the name input as the next step, the other only
 * closes it.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { TextButton, TextButtonText } from '@/design/button/text-button';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { useDismissThen } from '@/design/sheet/use-dismiss-then';

interface CheerNicknamePromptSheetContainerProps {
  cheerNicknamePromptSheetRef: ReturnType<typeof useBottomSheetRef>;
  /**
   * Presents the sheet that follows this one; it is handed to dismissThen and not called directly
   * on press.
   */
  openCheerNicknameInputSheet: () => void;
}

/** Says that cheering takes a name. */
export function CheerNicknamePromptSheetContainer({
  cheerNicknamePromptSheetRef: ref,
  openCheerNicknameInputSheet,
}: CheerNicknamePromptSheetContainerProps) {
  const { t } = useTranslation();
  // The two belong together: dismissThen takes the next step, and onDismiss has to reach the same
  // BottomSheet so that the hook hears of its closing.
  const { dismissThen, onDismiss } = useDismissThen(ref);
  return (
    <BottomSheet ref={ref} enableDynamicSizing onDismiss={onDismiss}>
      <BottomSheetView>
        {/* A narrow phone needs a second line, and so do other languages. */}
        <BottomSheetHeader className="h-auto min-h-[62px]">
          <BottomSheetHeaderText numberOfLines={2}>
            {t('연예인을 응원하려면 프로필이 필요해요')}
          </BottomSheetHeaderText>
        </BottomSheetHeader>
        <BottomSheetBody className="h-8" />
        <BottomSheetFooter>
          <SolidButton size="xl" onPress={() => dismissThen(openCheerNicknameInputSheet)}>
            <SolidButtonText>{t('프로필 만들기')}</SolidButtonText>
          </SolidButton>
          <TextButton variant="tertiary" className="self-center" onPress={() => ref.current?.dismiss()}>
            <TextButtonText>{t('나중에 하기')}</TextButtonText>
          </TextButton>
        </BottomSheetFooter>
      </BottomSheetView>
    </BottomSheet>
  );
}
