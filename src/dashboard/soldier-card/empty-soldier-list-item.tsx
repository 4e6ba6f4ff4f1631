/*
 * A card that leads to the creation of a soldier. The whole surface and the button inside it run
 * the same `execute`, so a press on either does the same, and the hook's `isLoading` disables the
 * surface and shows on the button meanwhile. The height of 200 is written into the class, so a
 * change of `CARD_HEIGHT` has to be repeated here.
 */
import PlusIcon from 'lucide-react-native/icons/plus';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';
import { useOpenSoldierCreation } from '@/soldiers/records/use-open-soldier-creation';

/** Offers to add a soldier. */
export function EmptySoldierListItem({ isEmpty }: { isEmpty: boolean }) {
  const { t } = useTranslation();
  // `isFirst` tells the hook that there are no soldiers yet; the card's test expects that case to
  // go straight to the creation screen.
  const { isLoading, execute } = useOpenSoldierCreation({ isFirst: isEmpty });
  return (
    <Pressable
      // The button inside is the one for keyboards and screen readers.
      accessible={false}
      tabIndex={-1}
      disabled={isLoading}
      onPress={execute}
      className="h-[200px] gap-[30px] rounded-[10px] border border-semantic-line-strong bg-semantic-fill-interactive-tertiary px-6 pb-5 pt-12"
    >
      <View className="items-center gap-3">
        <View className="size-6 items-center justify-center rounded-full bg-semantic-text-neutral">
          <Icon as={PlusIcon} className="size-[17.143px] text-[#F6F6F6]" />
        </View>
        <Text className="text-center font-semibold text-title2 text-semantic-text-neutral">
          {t('새로운 군인을 등록할 수 있어요!')}
        </Text>
      </View>
      <SolidButton isLoading={isLoading} onPress={execute}>
        <SolidButtonText className="font-semibold text-body2">{t('등록하기')}</SolidButtonText>
      </SolidButton>
    </Pressable>
  );
}
