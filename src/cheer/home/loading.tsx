import { View } from 'react-native';

import { ChipLoading } from '@/design/chip';
import { Placeholder } from '@/design/placeholder';
import { PlaceholderRows } from '@/design/placeholder-rows';
import { CHIP_TAB_BAR_HEIGHT } from '@/design/tab/chip-tab-bar';

import { CelebrityListItemLoading } from '../celebrity-list-item';

export const CelebrityRouteLoading = () => (
  <View className="flex-1 px-2">
    <PlaceholderRows as={CelebrityListItemLoading} />
  </View>
);

function CelebrityCategoryLoading() {
  return (
    <View
      className="flex-row items-center gap-2 overflow-hidden px-4"
      style={{ height: CHIP_TAB_BAR_HEIGHT }}
    >
      {Array.from({ length: 10 }, (_, index) => (
        <ChipLoading key={index} size="lg" />
      ))}
    </View>
  );
}

const CelebritySearchTextFieldLoading = () => (
  <View className="px-4 pb-2">
    <Placeholder.Square width="100%" height={40} borderRadius={12} />
  </View>
);

function CheerPageTabViewLoading() {
  return (
    <View className="h-11 flex-row border-b border-semantic-line-normal">
      {[0, 1].map((half) => (
        <View key={half} className="flex-1 items-center justify-center">
          <Placeholder.Square width={53} height={24} borderRadius={4} />
        </View>
      ))}
    </View>
  );
}

/** Holds the place of one category's page. */
export const CelebrityTabLazyPlaceholder = () => (
  <View className="flex-1">
    <CelebritySearchTextFieldLoading />
    <CheerPageTabViewLoading />
    <CelebrityRouteLoading />
  </View>
);

export const CelebrityTabLoading = () => (
  <View className="flex-1">
    <CelebrityCategoryLoading />
    <CelebrityTabLazyPlaceholder />
  </View>
);
