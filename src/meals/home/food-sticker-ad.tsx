import { useState } from 'react';
import { View } from 'react-native';

import { FoodStickerAdFetcher } from '@/benefits/sticker/food-sticker-ad';
import { VisibilityContext } from '@/benefits/sticker/visibility-context';

/** Floats a partner's benefit over the menus until it is closed; a new visit brings it back. */
export function FoodStickerAd() {
  const [isVisible, setIsVisible] = useState(true);
  if (!isVisible) return null;
  return (
    <VisibilityContext value={{ isVisible, close: () => setIsVisible(false) }}>
      {/* Above the bar with the sum. */}
      <View pointerEvents="box-none" className="absolute bottom-24 right-4">
        <FoodStickerAdFetcher />
      </View>
    </VisibilityContext>
  );
}
