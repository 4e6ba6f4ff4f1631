import { NetworkStatus } from '@apollo/client';
import { router, useNavigation } from 'expo-router';
import SettingsIcon from 'lucide-react-native/icons/settings';
import { Pressable } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SubAppBarIcon, SubAppBarIconButton } from '@/design/app-bar/sub-app-bar';
import { NothingYet } from '@/design/nothing-yet';
import { PlaceholderRows } from '@/design/placeholder-rows';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useCursorList } from '@/frame/data/use-cursor-list';
import { LIMIT_COUNT } from '@/frame/env';
import { useHandleQueryError } from '@/frame/errors/handlers';
import { openTab } from '@/frame/routing/open-tab';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import {
  NotificationListItemContainer,
  notificationListItemContainerFragment,
  NotificationListItemLoading,
} from './notification-list-item';
import { screensOf } from './notification-type';

const getNotificationListQuery = graphql(
  `
    query GetNotificationList($data: GetNotificationListInput!) {
      getNotificationList(data: $data) {
        notificationList {
          id
          type
          reply {
            id
          }
          post {
            id
            status
          }
          ...NotificationListItemContainerFragment
        }
        pageInfo {
          endCursor
          hasNextPage
        }
      }
    }
  `,
  [notificationListItemContainerFragment],
);

type Notification = NonNullable<
  ResultOf<typeof getNotificationListQuery>['getNotificationList']
>['notificationList'][number];

export function NotificationScreen() {
  usePageView(LogEvent.pv.commNotification);
  const openScreen = useOpenScreen();
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <PushedAppBar title="알림">
        <SubAppBarIconButton
          aria-label="알림 설정"
          onPress={() => openScreen('/community/notification/setting')}
        >
          <SubAppBarIcon as={SettingsIcon} />
        </SubAppBarIconButton>
      </PushedAppBar>
      <NotificationListFetcher />
    </SafeAreaViewFixed>
  );
}

function NotificationListFetcher() {
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const handleQueryError = useHandleQueryError();
  const list = useCursorList(getNotificationListQuery, {
    field: 'getNotificationList',
    list: 'notificationList',
    variables: { data: { limit: LIMIT_COUNT, cursor: null } },
    nextLimit: 10,
  });

  const open = (notification: Notification) => {
    const [first, second] = screensOf(notification);
    if (!first || !navigation.isFocused()) return;
    if (first === '/community') return openTab(first);
    if (second) {
      // At the same moment, both would be one step in a browser's history.
      const stop = navigation.addListener('blur', () => {
        stop();
        setTimeout(() => router.push(second));
      });
    }
    router.push(first);
  };
  return (
    <PagedList
      list={list}
      placeholder={<PlaceholderRows as={NotificationListItemLoading} />}
      more={<NotificationListItemLoading />}
      empty={<NothingYet title="받은 알림이 없어요." />}
      renderItem={({ item }) => (
        <Pressable {...(screensOf(item).length > 0 && { role: 'link', onPress: () => open(item) })}>
          <NotificationListItemContainer data={item} />
        </Pressable>
      )}
      keyExtractor={({ id }, index) => `${index}-${id}`}
      refreshing={list.networkStatus === NetworkStatus.refetch}
      onRefresh={() => handleQueryError(list.refetch())}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
}
