import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ChipTabBar } from '@/design/tab/chip-tab-bar';
import { Tab } from '@/design/tab/tab';
import type { TabRoute } from '@/design/tab/tab-bar';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { Language } from '@/frame/languages/languages';
import { useLanguage } from '@/frame/languages/use-language';
import { useCurrentUser } from '@/frame/session/current-user';

import { CategoryRouteContext } from './category-route-context';
import { CelebritySearchTextField } from './celebrity-search-text-field';
import { CheerPageTabView } from './cheer-page-tab-view';
import { CheerStoreProvider } from './cheer-store';
import { CelebrityTabLazyPlaceholder, CelebrityTabLoading } from './loading';

const getCelebrityCategoryListQuery = graphql(`
  query GetCelebrityCategoryList {
    getCelebrityCategoryList {
      id
      name
      enName
      status
    }
  }
`);

const ALL = 'all';

export function CelebrityTabFetcher() {
  const { data, loading, refetch } = useCustomQuery(getCelebrityCategoryListQuery);
  const isKorean = useLanguage().activeLanguage === Language.KO;
  if (!data) {
    return (
      <NotThereYet isLoading={loading} onRetry={() => refetch()} placeholder={<CelebrityTabLoading />} />
    );
  }
  const categories = data.getCelebrityCategoryList
    .filter(({ status }) => status === 'ACTIVE')
    .map(({ id, name, enName }) => ({ key: String(id), title: isKorean ? name : enName }));
  return <CelebrityTab routes={[{ key: ALL, title: isKorean ? '전체' : 'All' }, ...categories]} />;
}

/** A page for all celebrities, and one for each category. */
function CelebrityTab({ routes }: { routes: TabRoute[] }) {
  const userType = useCurrentUser()?.userType;
  const [shown, setShown] = useState(ALL);
  // A category can be gone when the list is loaded again.
  const index = Math.max(
    routes.findIndex(({ key }) => key === shown),
    0,
  );
  const show = (next: number) => {
    const { key } = routes[next] ?? { key: ALL };
    void logEvent(LogEvent.cl.celebCategoryTab, { user_type: userType, category_id: key });
    setShown(key);
  };
  return (
    <Tab
      swipeEnabled={false}
      navigationState={{ index, routes }}
      onIndexChange={show}
      renderLazyPlaceholder={() => <CelebrityTabLazyPlaceholder />}
      renderTabBar={({ tabBarProps }) => <ChipTabBar tabBarProps={tabBarProps} line={null} />}
      renderScene={({ route }) => <CategoryRoute routeKey={route.key} title={route.title} />}
    />
  );
}

// The tab view draws all its pages again for each change of page.
const CategoryRoute = memo(function CategoryRoute({ routeKey, title }: { routeKey: string; title: string }) {
  const { t } = useTranslation();
  const category =
    routeKey === ALL
      ? { categoryId: null, categoryName: t('셀럽') }
      : { categoryId: Number(routeKey), categoryName: title };
  return (
    <CategoryRouteContext value={category}>
      <CheerStoreProvider>
        <CelebritySearchTextField />
        <CheerPageTabView />
      </CheerStoreProvider>
    </CategoryRouteContext>
  );
});
