import { View, type ViewProps } from 'react-native';

import { formatyyyyMMddWithDots } from '@/design/date/formats';
import { Placeholder } from '@/design/placeholder';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { getNotificationLabel } from './notification-type';

export const notificationListItemContainerFragment = graphql(`
  fragment NotificationListItemContainerFragment on Notification {
    id
    type
    title
    contents
    createdAt
    post {
      id
      category {
        id
        name
      }
      communityGroup {
        id
        name
      }
    }
  }
`);

const NotificationListItemLayoutContainer = (props: ViewProps) => (
  <View className="gap-0.5 border-b border-semantic-line-normal px-4 py-3" {...props} />
);

export function NotificationListItemContainer({
  data,
}: {
  data: FragmentOf<typeof notificationListItemContainerFragment>;
}) {
  const { type, title, contents, createdAt, post } = readFragment(
    notificationListItemContainerFragment,
    data,
  );
  const label = getNotificationLabel(type);
  const place =
    type === 'DELETE_REPLY' || !post?.category.name ? [] : [post.communityGroup.name, post.category.name];
  return (
    <NotificationListItemLayoutContainer>
      {label !== undefined && (
        <Text numberOfLines={1} className="text-label2 text-semantic-text-primary-strong">
          {label}
        </Text>
      )}
      <Text numberOfLines={1} className="font-semibold">
        {title}
      </Text>
      <Text numberOfLines={1} className="text-label2 text-semantic-text-alternative">
        {contents}
      </Text>
      <Text numberOfLines={1} className="mt-1 text-caption1 text-semantic-text-alternative">
        {[...place.filter(Boolean), formatyyyyMMddWithDots(createdAt)].join(' · ')}
      </Text>
    </NotificationListItemLayoutContainer>
  );
}

export function NotificationListItemLoading() {
  return (
    <NotificationListItemLayoutContainer>
      <Placeholder.Text width={168} fontSize={14} lineHeight={18} />
      <Placeholder.Text width="60%" fontSize={16} lineHeight={24} />
      <Placeholder.Text width="85%" fontSize={14} lineHeight={18} />
      <Placeholder.Text width={136} fontSize={12} lineHeight={20} />
    </NotificationListItemLayoutContainer>
  );
}
