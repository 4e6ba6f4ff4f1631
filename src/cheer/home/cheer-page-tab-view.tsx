import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Tab } from '@/design/tab/tab';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';

import { DailyCelebrityRoute, TotalCelebrityRoute } from './celebrity-routes';
import { CelebrityRouteLoading } from './loading';

const PAGES = {
  daily: { Page: DailyCelebrityRoute, event: LogEvent.event.cheerTabChangeDaily },
  total: { Page: TotalCelebrityRoute, event: LogEvent.event.cheerTabChangeTotal },
};

export function CheerPageTabView() {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const routes = [
    { key: 'daily' as const, title: `${t('일일')} ${t('랭킹')}` },
    { key: 'total' as const, title: `${t('누적')} ${t('랭킹')}` },
  ];
  const show = (next: number) => {
    const route = routes[next];
    if (route) void logEvent(PAGES[route.key].event);
    setIndex(next);
  };
  return (
    <Tab
      size="sm"
      navigationState={{ index, routes }}
      onIndexChange={show}
      renderLazyPlaceholder={() => <CelebrityRouteLoading />}
      renderScene={({ route }) => {
        const { Page } = PAGES[route.key];
        return <Page />;
      }}
    />
  );
}
