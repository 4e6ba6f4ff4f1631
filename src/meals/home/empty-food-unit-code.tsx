/*
 * Fills the space left under the app bar with a picture, a call to register a menu and a button
 * that opens the finder.
 */
import { View } from 'react-native';

import { FoodBear } from '@/design/art/bear';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { Text } from '@/design/text/text';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

/** Leads those who haven't chosen a unit to its menus. */
export function EmptyFoodUnitCode() {
  // The finder is opened only by the press. Nothing is stored here, so this view stays until its
  // parent learns of a unit code and draws the menus in its place.
  const openScreen = useOpenScreen();
  return (
    <View className="flex-1 items-center justify-center gap-8 px-4">
      <View className="items-center gap-4">
        <FoodBear />
        <View className="items-center gap-1">
          <Text className="text-center font-semibold text-title1">식단표 등록이 필요해요</Text>
          <Text className="text-center text-semantic-text-alternative">부대 식단표를 찾아볼까요?</Text>
        </View>
      </View>
      <View className="items-center gap-3">
        <SolidButton size="lg" onPress={() => openScreen('/food/find-menu')}>
          <SolidButtonText>내 식단표 찾기</SolidButtonText>
        </SolidButton>
        <Text className="text-center text-caption1 text-semantic-text-alternative">
          *일부 부대는 식단표를 제공하지 않습니다.
        </Text>
      </View>
    </View>
  );
}
