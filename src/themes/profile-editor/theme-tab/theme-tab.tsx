/*
 * Lists the themes in a grid under a filter and holds the one purchase sheet that all tiles share.
 * A tile writes its theme to the profile form; the list reads that choice back and hands it to the
 * sheet, so a tile has only to open it. After a purchase, ownership is recorded twice: the
 * purchase hook marks the theme in the cache for the lists, and the sheet marks the copy in the
 * form for the save button.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DotsBear } from '@/design/art/bear';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { graphql } from '@/frame/data/graphql';
import { useCursorList } from '@/frame/data/use-cursor-list';
import { LIMIT_COUNT } from '@/frame/env';
import type { KoreanText } from '@/translations/korean-text';

import { PurchaseBottomSheet } from '../../purchase/purchase-bottom-sheet';
import { usePurchaseTheme } from '../../purchase/use-purchase-theme';
import { isThemeShown } from '../../store/filtered-theme-list';
import { ThemeGrid } from '../../theme-grid';
import { useThemeName } from '../../theme-product';
import { FilterBar, FilterMenu } from '../filter-bar';
import { type ProfileTheme, useProfileForm, useProfileFormValue } from '../profile-form';

import { ThemeListItem, themeListItemInProfileEditFragment } from './theme-list-item';

const getProfileProductListQuery = graphql(
  `
    query GetProfileProductListInProfileEdit($data: GetProfileProductListInput!) {
      getProfileProductList(data: $data) {
        profileProductList {
          id
          isExpired
          isPurchased
          ...ThemeListItemInProfileEditFragment
        }
        pageInfo {
          endCursor
          hasNextPage
        }
      }
    }
  `,
  [themeListItemInProfileEditFragment],
);

/**
 * The keys serve as filter values and as texts to translate, and their order is that of the menu.
 * The isPurchased values go into the query as they are. The first filter has no text of its own
 * for an empty grid.
 */
const filters = {
  전체: { isPurchased: null, empty: undefined },
  보유중: { isPurchased: true, empty: '아직 보유한 테마가 없어요.' },
  미보유: { isPurchased: false, empty: '모든 테마를 갖고 있어요!' },
} as const;
type Filter = keyof typeof filters;

/** Chooses the frame among all themes; one that isn't the user's yet can be bought here. */
export function ThemeTab() {
  const { t } = useTranslation();
  const [filter, setFilter] = useState<Filter>('전체');
  const options = (Object.keys(filters) as Filter[]).map((value) => ({ value, label: t(value) }));
  // The key on the list mounts a new one for each filter, so rows and scroll position do not carry
  // over from the last.
  return (
    <View className="flex-1">
      <FilterBar>
        <FilterMenu value={filter} options={options} onChange={setFilter} />
      </FilterBar>
      <View className="flex-1">
        <ThemeList key={filter} filter={filter} />
      </View>
    </View>
  );
}

function ThemeList({ filter }: { filter: Filter }) {
  const { isPurchased, empty } = filters[filter];
  // Empty until the sheet is mounted, which takes at least one row and a chosen theme. The buy
  // button shows only on a chosen tile, so the sheet is there when it is pressed.
  const sheetRef = useBottomSheetRef();
  const theme = useProfileFormValue('profileTheme');
  const list = useCursorList(getProfileProductListQuery, {
    field: 'getProfileProductList',
    list: 'profileProductList',
    variables: { data: { cursor: null, limit: LIMIT_COUNT, isPurchased } },
    // Runs on rows already fetched, so a page may show fewer than the limit: of 3 themes with one
    // expired and not owned, 2 remain.
    filter: (themes) => themes.filter(isThemeShown),
  });
  return (
    <>
      <ThemeGrid
        list={list}
        errorType="none"
        empty={empty && <NoThemes text={empty} />}
        rowGap={16}
        renderTile={(item) => <ThemeListItem data={item} onBuy={() => sheetRef.current?.present()} />}
        contentContainerStyle={contentStyle}
      />
      {list.rows.length > 0 && (
        <>
          <BottomStrip />
          {theme && <ThemePurchaseSheet ref={sheetRef} theme={theme} />}
        </>
      )}
    </>
  );
}

/**
 * Kept outside the component so that the grid gets the same object on every render.
 */
const contentStyle = { paddingTop: 16 };

function NoThemes({ text }: { text: KoreanText }) {
  const { t } = useTranslation();
  return (
    <View className="flex-1 items-center justify-center gap-[19px]">
      <DotsBear />
      <Text className="font-semibold text-title1 text-semantic-text-alternative">{t(text)}</Text>
    </View>
  );
}

function BottomStrip() {
  // An inset of 0 falls back to a height of 34, so the strip does not vanish on devices without
  // one; an inset of 20 gives 20.
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      className="bg-semantic-static-white"
      style={{ height: bottom || 34, boxShadow: '0px -0.5px 4px 0px rgba(0, 0, 0, 0.08)' }}
    />
  );
}

interface ThemePurchaseSheetProps {
  ref: ReturnType<typeof useBottomSheetRef>;
  theme: ProfileTheme;
}

function ThemePurchaseSheet({ ref, theme }: ThemePurchaseSheetProps) {
  const { t } = useTranslation();
  const { getValues, setValue } = useProfileForm();
  const name = useThemeName()(theme);
  const { purchase, isPurchasing } = usePurchaseTheme({
    onPurchased: (themeId) => {
      ref.current?.dismiss();
      // Read when the purchase ends, not taken from the props, because the choice may have changed
      // meanwhile. If theme 4 was bought but 7 is chosen by then, the form is left alone.
      const chosen = getValues('profileTheme');
      // The form holds its own copy, which the cache update does not reach. Without this the save
      // button would stay disabled for a theme that has just been bought.
      if (chosen?.id === themeId) setValue('profileTheme', { ...chosen, isPurchased: true });
      AlertDialog.success({ title: t('{{item}} 구매가 완료됐어요.', { item: name }) });
    },
  });
  return (
    <PurchaseBottomSheet
      ref={ref}
      data={theme}
      isLoading={isPurchasing}
      onPress={() => void purchase(theme.id)}
    />
  );
}
