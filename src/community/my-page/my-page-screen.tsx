import { useState } from 'react';
import { View } from 'react-native';

import { SubAppBar } from '@/design/app-bar/sub-app-bar';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Tab } from '@/design/tab/tab';
import { Text } from '@/design/text/text';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { BackButton } from '@/frame/routing/back-button';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCurrentUser } from '@/frame/session/current-user';

import { PostRoute, PostRouteLoading } from './post-route';
import { ReplyRoute, ReplyRouteLoading } from './reply-route';

export function MyPageScreen() {
  usePageView(LogEvent.pv.commMyPage);
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <SubAppBar>
        <BackButton />
      </SubAppBar>
      <NicknameSection />
      <MyPageTab />
    </SafeAreaViewFixed>
  );
}

function NicknameSection() {
  const nickname = useCurrentUser()?.nickname;
  const openScreen = useOpenScreen();
  return (
    <View className="items-center gap-3 px-4 pb-6 pt-2">
      {nickname != null && (
        <Text role="heading" className="text-center font-bold text-headline2">
          {nickname}
        </Text>
      )}
      <SolidButton variant="tertiary" onPress={() => openScreen('/community/my-page/edit-nickname')}>
        <SolidButtonText>닉네임 수정</SolidButtonText>
      </SolidButton>
    </View>
  );
}

const routes = [
  { key: 'post', title: '게시글' },
  { key: 'reply', title: '댓글' },
];

function MyPageTab() {
  const [index, setIndex] = useState(0);
  return (
    <Tab
      size="sm"
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route }) => (route.key === 'post' ? <PostRoute /> : <ReplyRoute />)}
      renderLazyPlaceholder={({ route }) =>
        route.key === 'post' ? <PostRouteLoading /> : <ReplyRouteLoading />
      }
    />
  );
}
