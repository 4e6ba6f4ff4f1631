/*
 * Shows the store: a bar with the title and a link to star candy, and under it the banner and the
 * grid of themes. The list hook fetches page by page and is given the filter; what it has gathered
 * is sorted here and handed to the grid, which draws a tile for each theme. Pulling down fetches
 * the list again.
 */
import { NetworkStatus } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import {
  MainAppBar,
  MainAppBarDivider,
  MainAppBarRight,
  MainAppBarTitle,
  MainAppBarTitleText,
} from '@/design/app-bar/main-app-bar';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCursorList } from '@/frame/data/use-cursor-list';
import { LIMIT_COUNT } from '@/frame/env';
import { useHandleQueryError } from '@/frame/errors/handlers';

import { StarCandyLink } from '../star-candy';
import { ThemeGrid } from '../theme-grid';

import { isThemeShown, sortThemes } from './filtered-theme-list';
import { StoreBanner } from './store-banner';
import { ThemeListItem, themeListItemFragment } from './theme-list-item';

/**
 * A tile unwraps its own fragment, so what this screen needs is asked for beside it: the ID is the
 * grid's key, and the other fields serve to filter and sort.
 */
const getProfileProductListQuery = graphql(
  `
    query GetProfileProductList($data: GetProfileProductListInput!) {
      getProfileProductList(data: $data) {
        profileProductList {
          id
          isExpired
          isPurchased
          status
          ...ThemeListItemFragment
        }
        pageInfo {
          endCursor
          hasNextPage
        }
      }
    }
  `,
  [themeListItemFragment],
);

/**
 * No cursor means the first page.
 */
const variables = { data: { cursor: null, limit: LIMIT_COUNT } };

/** Sells frames for soldiers' photos. */
export function StoreScreen() {
  usePageView(LogEvent.pv.store);
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <Header />
      <ThemeList />
    </SafeAreaViewFixed>
  );
}

function Header() {
  const { t } = useTranslation();
  return (
    <MainAppBar>
      <MainAppBarTitle>
        <MainAppBarTitleText>{t('스토어')}</MainAppBarTitleText>
      </MainAppBarTitle>
      <MainAppBarRight>
        <StarCandyLink />
      </MainAppBarRight>
      <MainAppBarDivider />
    </MainAppBar>
  );
}

function ThemeList() {
  const handleQueryError = useHandleQueryError();
  const list = useCursorList(getProfileProductListQuery, {
    field: 'getProfileProductList',
    list: 'profileProductList',
    variables,
    // Only hiding is left to the hook. Sorting waits for the joined rows, or a hot theme of a
    // later page would stay below the earlier pages.
    filter: (themes) => themes.filter(isThemeShown),
  });
  // The spread keeps all else the hook returns and replaces only the rows. The spinner for pulling
  // down shows for a refetch alone, not while a further page loads.
  return (
    <View className="flex-1">
      <ThemeGrid
        list={{ ...list, rows: sortThemes(list.rows) }}
        rowGap={24}
        renderTile={(theme) => <ThemeListItem data={theme} />}
        ListHeaderComponent={StoreBanner}
        ListHeaderComponentStyle={headerStyle}
        contentContainerStyle={contentStyle}
        refreshing={list.networkStatus === NetworkStatus.refetch}
        onRefresh={() => handleQueryError(list.refetch())}
      />
    </View>
  );
}

const headerStyle = { marginBottom: 32 };
/**
 * Adds to the 24 that the grid leaves under each tile, so 32 remain below the last row.
 */
const contentStyle = { paddingBottom: 8 };
