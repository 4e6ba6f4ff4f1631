import { useMutation } from '@apollo/client/react';
import { View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Spinner } from '@/design/spinner';
import { Switch } from '@/design/switch';
import { Text } from '@/design/text/text';
import { openAppSettings } from '@/device/open-link';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';

import { useCheckNotificationPermissionOnForeground } from './use-check-notification-permission-on-foreground';

const getPushNotificationSettingQuery = graphql(`
  query GetPushNotificationSetting {
    getPushNotificationSetting {
      hot
      replyOnPost
      reReplyOnReply
    }
  }
`);

// Each answers only with what it changes: the answer to one must not turn back another.
const switches = [
  {
    field: 'hot',
    title: '인기글 알림',
    description: '인기 글을 푸쉬알림으로 알려드려요.',
    mutation: graphql(`
      mutation UpdateHotPushNotificationSetting($data: UpdatePushNotificationSettingInput!) {
        updatePushNotificationSetting(data: $data) {
          hot
        }
      }
    `),
  },
  {
    field: 'replyOnPost',
    title: '댓글 알림',
    description: '내 글에 댓글이 달렸을 때 알려드려요.',
    mutation: graphql(`
      mutation UpdateReplyOnPostPushNotificationSetting($data: UpdatePushNotificationSettingInput!) {
        updatePushNotificationSetting(data: $data) {
          replyOnPost
        }
      }
    `),
  },
  {
    field: 'reReplyOnReply',
    title: '대댓글 알림',
    description: '내 댓글에 대댓글이 달렸을 때 알려드려요.',
    mutation: graphql(`
      mutation UpdateReReplyOnReplyPushNotificationSetting($data: UpdatePushNotificationSettingInput!) {
        updatePushNotificationSetting(data: $data) {
          reReplyOnReply
        }
      }
    `),
  },
] as const;

export function NotificationSettingScreen() {
  usePageView(LogEvent.pv.commNotificationSetting);
  const { hasNotificationPermission, check } = useCheckNotificationPermissionOnForeground();
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <PushedAppBar title="커뮤니티 알림 설정" />
      {!hasNotificationPermission && (
        <NotificationPermissionRequestBanner onPress={() => void openAppSettings().then(check)} />
      )}
      <NotificationSettingListFetcher hasNotificationPermission={hasNotificationPermission} />
    </SafeAreaViewFixed>
  );
}

function NotificationPermissionRequestBanner({ onPress }: { onPress: () => void }) {
  return (
    <View className="flex-row items-center gap-3 bg-semantic-fill-primary-subtle px-4 py-3">
      <View className="flex-1 gap-0.5">
        <Text className="font-semibold">알림이 꺼져있어요.</Text>
        <Text className="text-label2 text-semantic-text-neutral">
          {'중요한 댓글 등을 놓칠 수 잇어요.\n알림을 허용해주세요.'}
        </Text>
      </View>
      <SolidButton onPress={onPress}>
        <SolidButtonText>설정</SolidButtonText>
      </SolidButton>
    </View>
  );
}

function NotificationSettingListFetcher({
  hasNotificationPermission,
}: {
  hasNotificationPermission: boolean;
}) {
  const { data, loading, refetch } = useCustomQuery(getPushNotificationSettingQuery);
  const setting = data?.getPushNotificationSetting;
  if (!setting && !loading) {
    return (
      <View className="flex-1">
        <NotThereYet isLoading={false} onRetry={refetch} />
      </View>
    );
  }
  return (
    <>
      <Text
        role="heading"
        className="px-4 pb-1 pt-5 font-semibold text-label1 text-semantic-text-alternative"
      >
        커뮤니티
      </Text>
      {switches.map((each) => (
        <NotificationSettingListItem
          key={each.field}
          {...each}
          setting={setting}
          hasNotificationPermission={hasNotificationPermission}
        />
      ))}
    </>
  );
}

type NotificationSettingListItemProps = (typeof switches)[number] & {
  /** Nothing while it is loading. */
  setting: ResultOf<typeof getPushNotificationSettingQuery>['getPushNotificationSetting'] | undefined;
  hasNotificationPermission: boolean;
};

function NotificationSettingListItem({
  field,
  title,
  description,
  mutation,
  setting,
  hasNotificationPermission,
}: NotificationSettingListItemProps) {
  const [update] = useMutation(mutation);
  const handleError = useCreateMutationErrorHandler();
  const toggle = (isOn: boolean) =>
    void update({
      variables: { data: { [field]: isOn } },
      context: { inTurn: `notifications about ${field}` },
      optimisticResponse: {
        updatePushNotificationSetting: { __typename: 'PushNotificationSetting', [field]: isOn } as never,
      },
    }).catch(handleError);
  return (
    <View className="flex-row items-center gap-3 px-4 py-3">
      <View className="flex-1 gap-0.5">
        <Text>{title}</Text>
        <Text className="text-label2 text-semantic-text-alternative">{description}</Text>
      </View>
      {setting ? (
        <Switch
          aria-label={title}
          value={hasNotificationPermission && setting[field]}
          isDisabled={!hasNotificationPermission}
          onToggle={toggle}
        />
      ) : (
        <Spinner />
      )}
    </View>
  );
}
