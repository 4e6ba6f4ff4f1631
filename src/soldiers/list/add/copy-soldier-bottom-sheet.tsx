/*
 * Builds the sheet in which a fan searches for a celebrity and copies it. Both providers surround
 * the field and the list, so a typed keyword reaches the list's query and the rows share the
 * copied ids. The caller owns the ref and presents the sheet with it; here it only serves to
 * dismiss the sheet.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import {
  BottomSheet,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { SearchField } from '@/frame/search/search-field';
import { SearchKeywordStoreProvider } from '@/frame/search/search-keyword-store';

import { CelebrityListFetcher } from './celebrity-list';
import { copiedCelebrities } from './copied-celebrities';

/**
 * Standing outside the component, the array keeps its identity across renders.
 */
const SNAP_POINTS = ['60%'];

/** Lets a fan add a celebrity to the soldiers, with all dates of the service. */
export function CopySoldierBottomSheet({ ref }: { ref: ReturnType<typeof useBottomSheetRef> }) {
  const { t } = useTranslation();
  // The height stays at the snap point instead of following the content, and a drag over the
  // content does not move the sheet.
  return (
    <BottomSheet
      ref={ref}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      enableContentPanningGesture={false}
      keyboardBlurBehavior="restore"
      opacity={0.4}
    >
      <SearchKeywordStoreProvider>
        <copiedCelebrities.Provider>
          <BottomSheetHeader titlePosition="center">
            <BottomSheetHeaderText>{t('군인프로필 복사')}</BottomSheetHeaderText>
            <BottomSheetHeaderCloseButton />
          </BottomSheetHeader>
          <View className="flex-1 pt-3">
            <View className="px-4 py-1">
              <SearchField
                isBottomSheet
                isEndedByClearing
                placeholder={t('셀럽 이름 또는 그룹을 검색해주세요!')}
                className="rounded-lg"
              />
            </View>
            <CelebrityListFetcher onLeave={() => ref.current?.dismiss()} />
          </View>
        </copiedCelebrities.Provider>
      </SearchKeywordStoreProvider>
    </BottomSheet>
  );
}
