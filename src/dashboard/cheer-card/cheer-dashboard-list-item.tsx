import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { favoriteCelebrityListVariables } from '@/cheer/favorite-celebrity-list';
import { AddCelebrityButtonListItem } from '@/cheer/search/add-celebrity-button-list-item';
import {
  AddCelebrityTrueBottomSheetRefProvider,
  useAddCelebrityTrueBottomSheetRefContext,
} from '@/cheer/search/add-celebrity-ref';
import { AddCelebrityTrueBottomSheet } from '@/cheer/search/add-celebrity-true-bottom-sheet';
import { useWriteCheerMessage } from '@/cheer/writer/use-write-cheer-message';
import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { CardFrame } from '@/design/card-frame';
import { DashboardSection, MoreButton } from '@/design/section-header';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useLanguage } from '@/frame/languages/use-language';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { UserType } from '@/frame/user-type/user-type';

import { CheerDashboardNotThereYet } from './cheer-dashboard-not-there-yet';
import { getFavoriteCelebrityListQuery, type ListedCelebrity } from './documents';
import { FavoriteCelebrityListItem } from './favorite-celebrity-list-item';
import { PreviewCelebrityDataFetcher } from './preview-celebrity';

/**
 * From this many favourites on, the row for adding another is left out: two favourites still show
 * it, three do not.
 */
const MANY = 3;
const WRITERS = [UserType.팬];

/** The celebrities whom a fan cheers for. */
export function CheerDashboardListItem() {
  const { t } = useTranslation();
  const { activeLanguage } = useLanguage();
  const openScreen = useOpenScreen();
  return (
    <DashboardSection
      title={t('응원하기')}
      right={
        <MoreButton
          title={activeLanguage === 'ko' ? '편집하기' : 'manage'}
          onPress={() => openScreen('/favorite-celebrities')}
        />
      }
    >
      <FavoriteCelebrityListFetcher />
    </DashboardSection>
  );
}

function FavoriteCelebrityListFetcher() {
  const { data, loading, refetch } = useCustomQuery(getFavoriteCelebrityListQuery, {
    variables: favoriteCelebrityListVariables,
  });
  if (!data) return <CheerDashboardNotThereYet isLoading={loading} onRetry={refetch} />;
  // One that is being removed stands in the list until the server has answered.
  const favorites = data.favoriteCelebrityList.filter(({ favoriteInfo }) => favoriteInfo.isFavorite);
  // The sheet keeps its place in the tree when the view beside it changes, so adding the first
  // favourite swaps the invitation for the list without mounting the sheet anew.
  return (
    <AddCelebrityTrueBottomSheetRefProvider>
      {favorites.length === 0 ? (
        <PreviewCelebrityDataFetcher />
      ) : (
        <FavoriteCelebrityList favorites={favorites} />
      )}
      <AddCelebrityTrueBottomSheet />
    </AddCelebrityTrueBottomSheetRefProvider>
  );
}

function FavoriteCelebrityList({ favorites }: { favorites: readonly ListedCelebrity[] }) {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  const sheetRef = useAddCelebrityTrueBottomSheetRefContext();
  // One writer serves all rows: each passes its own id to write, and the sheets are drawn once
  // below the list.
  const { write, sheets } = useWriteCheerMessage(WRITERS);
  // With few favourites the last one needs a divider too, because the row for adding follows it.
  // With three, the divider is dropped at index 2.
  const hasFew = favorites.length < MANY;
  return (
    <View className="gap-3 px-4">
      <CardFrame>
        {favorites.map((celebrity, index) => (
          <FavoriteCelebrityListItem
            key={celebrity.id}
            data={celebrity}
            onCheer={() => write(celebrity.id)}
            isDivider={hasFew || index < favorites.length - 1}
          />
        ))}
        {hasFew && (
          <Pressable role="button" onPress={() => void sheetRef.current?.present()}>
            <AddCelebrityButtonListItem />
          </Pressable>
        )}
      </CardFrame>
      <OutlineButton variant="tertiary" onPress={() => openScreen('/cheer')}>
        <OutlineButtonText>{t('응원하기 홈')}</OutlineButtonText>
      </OutlineButton>
      {sheets}
    </View>
  );
}
