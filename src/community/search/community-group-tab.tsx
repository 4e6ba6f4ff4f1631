import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FullKeyboardAvoidingView } from '@/design/full-keyboard-avoiding-view';
import { Tab } from '@/design/tab/tab';
import { TAB_BAR_HEIGHT } from '@/design/tab/tab-bar';
import { Text } from '@/design/text/text';
import { useSearchKeyword } from '@/frame/search/search-keyword-store';

import {
  CommunityGroup,
  CommunityGroupLabelMap,
  isLounge,
  useOwnCommunityGroup,
} from '../records/community-group';

import { HEADER_HEIGHT } from './header';
import { SearchTypeTab } from './search-type-tab';
import { SearchTypeTabStoreProvider } from './search-type-tab-store';

/** The user's own board and everybody's. */
export function CommunityGroupTab() {
  const [own] = useState(useOwnCommunityGroup());
  const [index, setIndex] = useState(0);
  const hasKeyword = useSearchKeyword() !== '';
  const routes = [own, CommunityGroup.라운지].map((group) => ({
    key: String(group),
    title: CommunityGroupLabelMap[group],
  }));
  return (
    <Tab
      size="sm"
      containerPadding={16}
      swipeEnabled={false}
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route }) =>
        hasKeyword ? (
          <SearchTypeTabStoreProvider>
            <SearchTypeTab isPublic={isLounge(Number(route.key))} />
          </SearchTypeTabStoreProvider>
        ) : (
          <EmptySearchKeyword />
        )
      }
    />
  );
}

function EmptySearchKeyword() {
  const { top } = useSafeAreaInsets();
  return (
    <FullKeyboardAvoidingView
      keyboardVerticalOffset={TAB_BAR_HEIGHT + HEADER_HEIGHT + top}
      style={{ alignItems: 'center', justifyContent: 'center' }}
    >
      <Text className="text-semantic-text-alternative">관심 있는 검색어를 입력해 주세요.</Text>
    </FullKeyboardAvoidingView>
  );
}
