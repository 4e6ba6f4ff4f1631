import { NetworkStatus } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NothingYet } from '@/design/nothing-yet';
import { Placeholder } from '@/design/placeholder';
import { PlaceholderRows } from '@/design/placeholder-rows';
import { RoundPhoto } from '@/design/round-photo';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text } from '@/design/text/text';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { useRelativeTime } from '@/frame/clock/use-relative-time';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useOffsetList } from '@/frame/data/use-offset-list';
import { LIMIT_COUNT } from '@/frame/env';
import { useHandleQueryError } from '@/frame/errors/handlers';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';

import { cheerMessageLikeButtonContainerFragment, trueTimeOf } from '../cheer-message-list';
import {
  CheerMessageLikeButtonContainer,
  CheerMessageListItemBody,
  CheerMessageListItemBodyLoading,
  CheerMessageListItemLayoutContainer,
} from '../cheer-message-parts';

const myCheerMessageListItemHeaderContainerFragment = graphql(`
  fragment MyCheerMessageListItemHeaderContainerFragment on CelebrityCheerMessage {
    id
    celebrity {
      id
      profileImageUrl
      name
      englishName
    }
    createdAt
  }
`);

const myCheerMessageListItemBodyContainerFragment = graphql(`
  fragment MyCheerMessageListItemBodyContainerFragment on CelebrityCheerMessage {
    id
    title
    content
  }
`);

const myCheerMessageListItemContainerFragment = graphql(
  `
    fragment MyCheerMessageListItemContainerFragment on CelebrityCheerMessage {
      id
      ...MyCheerMessageListItemHeaderContainerFragment
      ...MyCheerMessageListItemBodyContainerFragment
      ...CheerMessageLikeButtonContainerFragment
    }
  `,
  [
    myCheerMessageListItemHeaderContainerFragment,
    myCheerMessageListItemBodyContainerFragment,
    cheerMessageLikeButtonContainerFragment,
  ],
);

const myCheerMessageListQuery = graphql(
  `
    query MyCheerMessageList($data: MyCheerMessageListInput!) {
      myCheerMessageList(data: $data) {
        id
        ...MyCheerMessageListItemContainerFragment
      }
    }
  `,
  [myCheerMessageListItemContainerFragment],
);

const VARIABLES = { data: { limit: LIMIT_COUNT, offset: 0 } };

/** What the signed-in user has written, to all celebrities. */
export function MyCheerScreen() {
  usePageView(LogEvent.pv.myCheer);
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <PushedAppBar title="MY" />
      <MyCheerMessageListFetcher />
    </SafeAreaViewFixed>
  );
}

function MyCheerMessageListFetcher() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const handleQueryError = useHandleQueryError();
  const list = useOffsetList(myCheerMessageListQuery, { field: 'myCheerMessageList', variables: VARIABLES });
  return (
    <PagedList
      list={list}
      placeholder={<PlaceholderRows as={MyCheerMessageListItemLoading} />}
      more={<MyCheerMessageListItemLoading />}
      empty={<NothingYet title={t('응원 메시지를 남겨보세요!')} titleClassName="font-semibold text-title1" />}
      renderItem={renderItem}
      keyExtractor={({ id }, index) => `${index}-${id}`}
      refreshing={list.networkStatus === NetworkStatus.refetch}
      onRefresh={() => handleQueryError(list.refetch())}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
}

type Message = FragmentOf<typeof myCheerMessageListItemContainerFragment> & { id: number };

// With a key, since an opened text must not stay open for another message in the same row.
const renderItem = ({ item }: { item: Message }) => (
  <MyCheerMessageListItemContainer key={item.id} data={item} />
);

function MyCheerMessageListItemContainer({ data }: { data: Message }) {
  const message = readFragment(myCheerMessageListItemContainerFragment, data);
  const { title, content } = readFragment(myCheerMessageListItemBodyContainerFragment, message);
  return (
    <CheerMessageListItemLayoutContainer>
      <MyCheerMessageListItemHeaderContainer data={message} />
      <CheerMessageListItemBody title={title} content={content} />
      <View className="flex-row">
        <CheerMessageLikeButtonContainer data={message} />
      </View>
    </CheerMessageListItemLayoutContainer>
  );
}

function MyCheerMessageListItemHeaderContainer({
  data,
}: {
  data: FragmentOf<typeof myCheerMessageListItemHeaderContainerFragment>;
}) {
  const { celebrity, createdAt } = readFragment(myCheerMessageListItemHeaderContainerFragment, data);
  const age = useRelativeTime(trueTimeOf(createdAt));
  return (
    <View className="flex-row items-center gap-2">
      {!!celebrity?.profileImageUrl && <RoundPhoto source={celebrity.profileImageUrl} size={40} />}
      <View className="flex-1">
        <View className="flex-row items-baseline gap-1">
          <Text numberOfLines={1} className="shrink font-semibold text-label2">
            {celebrity?.name}
          </Text>
          <Text numberOfLines={1} className="shrink text-caption2 text-semantic-text-neutral">
            {celebrity?.englishName}
          </Text>
        </View>
        <Text className="text-caption1 text-semantic-text-alternative">{age}</Text>
      </View>
    </View>
  );
}

function MyCheerMessageListItemLoading() {
  return (
    <CheerMessageListItemLayoutContainer>
      <View className="flex-row items-center gap-2">
        <Placeholder.Square width={40} height={40} borderRadius={20} />
        <View className="gap-1">
          <View className="flex-row items-end gap-1">
            <Placeholder.Square width={37} height={18} borderRadius={4} />
            <Placeholder.Square width={56} height={14} borderRadius={4} />
          </View>
          <Placeholder.Square width={29} height={16} borderRadius={4} />
        </View>
      </View>
      <CheerMessageListItemBodyLoading />
      <Placeholder.Square width={48} height={16} borderRadius={4} />
    </CheerMessageListItemLayoutContainer>
  );
}
