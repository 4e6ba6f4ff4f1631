/*
 * Shows a few posts of the user's own board or of the lounge, with a switch between them for those
 * who have both. The chosen group is worked out at the top and handed down: it selects the posts
 * to fetch, their look, and the board that the links open. Without data the list shows either grey
 * blocks or a way to try again.
 */
import { router, useNavigation } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import {
  CommunityGroup,
  CommunityGroupLabelMap,
  useOwnCommunityGroup,
} from '@/community/records/community-group';
import { PostListItemCount } from '@/community/rows/post-list-item';
import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { cn } from '@/design/cn';
import { DashboardSection } from '@/design/section-header';
import { Text } from '@/design/text/text';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';

import { getHotPostListQuery, pickPosts, type Post } from './documents';
import { HeaderTabBar } from './header-tab-bar';

/** What people talk about: on the user's own board, or in the lounge. */
export function CommunityDashboardListItem() {
  const { t } = useTranslation();
  const own = useOwnCommunityGroup();
  // Keeps the choice and not the group itself, so that the own board still follows if the user's
  // group changes.
  const [isLoungeChosen, setIsLoungeChosen] = useState(false);

  // Acquaintances have only the lounge.
  const hasOwnBoard = own !== CommunityGroup.지인;
  // Someone without a board of their own gets the lounge whatever the switch last said.
  const group = hasOwnBoard && !isLoungeChosen ? own : CommunityGroup.라운지;
  return (
    <DashboardSection
      title={t('커뮤니티')}
      right={
        hasOwnBoard && (
          <HeaderTabBar
            titles={[own, CommunityGroup.라운지].map((id) => CommunityGroupLabelMap[id])}
            index={isLoungeChosen ? 1 : 0}
            onIndexChange={(index) => setIsLoungeChosen(index === 1)}
          />
        )
      }
    >
      <PostListFetcher group={group} />
    </DashboardSection>
  );
}

function PostListFetcher({ group }: { group: CommunityGroup }) {
  const isPublic = group === CommunityGroup.라운지;
  const { data, loading, refetch } = useCustomQuery(getHotPostListQuery, { variables: { isPublic } });
  const { openBoard, openPost } = useOpenCommunity(group);
  // Reached when the request has ended without data. The height equals three rows of 104, a button
  // of 40 and three gaps of 12, so the section is as tall as when it is filled.
  if (!data && !loading) {
    return (
      <View style={{ height: 388 }}>
        <NotThereYet isLoading={false} onRetry={refetch} />
      </View>
    );
  }
  return (
    <View className="gap-3 px-4">
      {data ? (
        <>
          {pickPosts(data).map((post) => (
            <PostListItem key={post.id} data={post} isFilled={isPublic} onPress={() => openPost(post.id)} />
          ))}
          <OutlineButton variant="tertiary" onPress={openBoard}>
            <OutlineButtonText>게시글 더보기</OutlineButtonText>
          </OutlineButton>
        </>
      ) : (
        <>
          <PostListItemLoading />
          <PostListItemLoading />
          <PostListItemLoading />
          <View className="h-10 rounded-lg bg-semantic-fill-interactive-quaternary" />
        </>
      )}
    </View>
  );
}

/**
 * As high as a real row, so that the posts take its place without moving what is below.
 */
const PostListItemLoading = () => (
  <View className="h-[104px] rounded-[10px] bg-semantic-fill-interactive-quaternary" />
);

/**
 * Both ways out need this screen to be in focus. Once a first press has opened another screen, a
 * second quick press does nothing.
 */
function useOpenCommunity(group: CommunityGroup) {
  const navigation = useNavigation();
  // The time makes the params differ from one press to the next, even for the same board.
  const openBoard = () =>
    router.push({
      pathname: '/community',
      params: { communityGroupId: String(group), _timestamp: String(Date.now()) },
    });
  return {
    openBoard: () => {
      if (navigation.isFocused()) openBoard();
    },
    /** Above its board, so that going back leads there. */
    openPost(id: number) {
      // Checked once for both pushes. Asking again before the second would stop it, since the
      // board has taken the focus by then.
      if (!navigation.isFocused()) return;
      openBoard();
      // Waits for a later turn of the event loop, so that the board is pushed first and the post
      // lands on top of it.
      setTimeout(() => router.push({ pathname: '/community/posts/[id]', params: { id: String(id) } }));
    },
  };
}

interface PostListItemProps {
  data: Post;
  isFilled: boolean;
  onPress: () => void;
}

/**
 * The outlined look has one pixel less padding to make up for its border, so the text sits at the
 * same place in both looks.
 */
function PostListItem({ data, isFilled, onPress }: PostListItemProps) {
  return (
    <Pressable
      role="link"
      onPress={onPress}
      className={cn(
        'h-[104px] justify-center gap-1.5 rounded-[10px]',
        isFilled ? 'bg-theme-neutral-99 p-4' : 'border border-semantic-line-strong p-[15px]',
      )}
    >
      <Text numberOfLines={1} className="font-semibold text-label1">
        {data.title.trim()}
      </Text>
      <Text numberOfLines={1} className="text-label2 text-semantic-text-alternative">
        {data.contents.trim()}
      </Text>
      <PostListItemCount {...data} iconClassName="-mr-0.5 size-4" />
    </Pressable>
  );
}
