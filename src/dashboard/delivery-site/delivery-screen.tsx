/*
 * Shows a page of the delivery site inside the app. The route's parameters become an address,
 * which goes to WebPage together with the site's origin and the access token. Messages from the
 * page come back through handlePageMessage, which can close the screen.
 */
import { useApolloClient } from '@apollo/client/react';
import { useIsFocused, useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { WebPage } from '@/device/web-page';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { refetchShown } from '@/frame/data/refetch-shown';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useAccessToken } from '@/frame/session/auth-token-store';

import { getDeliveryOrderListQuery } from '../delivery-card/documents';

import { createUri, DELIVERY_URL } from './addresses';
import { handlePageMessage } from './page-messages';

/** A page of the delivery site, where parcels are ordered and managed. */
export function DeliveryScreen() {
  // A link can repeat uri, which then arrives as an array; toString joins it with commas and
  // createUri judges the result as one address. An order number takes precedence over it.
  const { orderNumber, uri } = useLocalSearchParams<{ orderNumber?: string; uri?: string | string[] }>();
  // The effect that uses the client returns just a cleanup, so the orders are asked for again on
  // leaving, not on opening.
  const client = useApolloClient();
  const isFocused = useIsFocused();
  const leaveScreen = useLeaveScreen();
  const accessToken = useAccessToken();
  // Computed once when the screen mounts, so the object stays the same between renders and a later
  // token doesn't change it.
  const [site] = useState(() => ({
    origin: new URL(DELIVERY_URL).origin,
    stored: (accessToken === null ? {} : { accessToken }) as Record<string, string>,
  }));
  usePageView(LogEvent.pv.delivery);

  // Orders may have been made or changed here.
  useEffect(() => () => refetchShown(client, [getDeliveryOrderListQuery]), [client]);

  // The cover counts as loading until WebPage hands it a retry function.
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <WebPage
        address={createUri(orderNumber, uri?.toString())}
        site={site}
        isInFront={isFocused}
        renderCover={(retry) => (
          <View className="absolute inset-0 bg-semantic-background-normal">
            <NotThereYet isLoading={!retry} onRetry={async () => retry?.()} />
          </View>
        )}
        onMessage={(text) => handlePageMessage(text, leaveScreen)}
      />
    </SafeAreaViewFixed>
  );
}
