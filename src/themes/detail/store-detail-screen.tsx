/*
 * The page of one theme, found by the id in the route. The outer component checks the id and the
 * inner one loads the theme, so no query is sent for an id that cannot be parsed. Information and
 * purchase bar both draw from that single query, each through its own fragment.
 */
import { useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { parseRouteId } from '@/frame/routing/route-id';

import { StarCandyLink } from '../star-candy';

import { PurchaseButton, purchaseButtonFragment } from './purchase-button';
import { ThemeInformation, themeInformationFragment } from './theme-information';

const getProfileProductQuery = graphql(
  `
    query GetProfileProduct($productId: Int!) {
      getProfileProduct(productId: $productId) {
        id
        ...ThemeInformationFragment
        ...PurchaseButtonFragment
      }
    }
  `,
  [themeInformationFragment, purchaseButtonFragment],
);

export function StoreDetailScreen() {
  // The id also serves as the key below: another theme mounts a new StoreDetail and takes over no
  // state from the last, such as an open sheet.
  const themeId = parseRouteId(useLocalSearchParams()['id']);
  if (themeId === undefined) return <UnmatchedError />;
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <StoreDetail key={themeId} themeId={themeId} />
    </SafeAreaViewFixed>
  );
}

function StoreDetail({ themeId }: { themeId: number }) {
  const { t } = useTranslation();
  // The void matters: an effect may return only a cleanup function, not a promise.
  useEffect(() => void logEvent(LogEvent.pv.productDetail, { product_id: String(themeId) }), [themeId]);
  const { data, loading, refetch } = useCustomQuery(getProfileProductQuery, {
    variables: { productId: themeId },
  });
  const theme = data?.getProfileProduct;

  // Covers loading, a failed query and an empty answer alike. The app bar is drawn here too, so
  // there is a way back in each case.
  if (!theme) {
    return (
      <>
        <PushedAppBar title="테마" />
        <NotThereYet isLoading={loading} onRetry={refetch} />
      </>
    );
  }
  return (
    <>
      <PushedAppBar title={t('테마')}>
        <StarCandyLink />
      </PushedAppBar>
      <ThemeInformation data={theme} />
      <PurchaseButton data={theme} />
    </>
  );
}
