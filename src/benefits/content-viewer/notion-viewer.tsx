import type { ReactNode } from 'react';
import { View } from 'react-native';

import { NotThereYet } from '@/frame/errors/not-there-yet';

import { PageScroller } from './page-scroller';
import { useContentPage } from './use-content-page';

interface RootProps {
  source: { uri: string };
  /** Stands above the page and scrolls with it. */
  HeaderComponent?: ReactNode;
  /** Stands below the page. */
  FooterComponent?: ReactNode;
}

function Root({ source, HeaderComponent, FooterComponent }: RootProps) {
  const { page, reload } = useContentPage(source.uri);
  return (
    <PageScroller>
      {HeaderComponent}
      {page ? (
        <View className="px-4 py-4">
          <page.ContentPage html={page.html} address={source.uri} />
        </View>
      ) : (
        <View className="h-[320px]">
          <NotThereYet isLoading={page === undefined} onRetry={reload} />
        </View>
      )}
      {FooterComponent}
    </PageScroller>
  );
}

/** Draws a content page that lies under a web address. */
export const NotionViewer = { Root };
