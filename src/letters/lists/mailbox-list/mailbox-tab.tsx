import { TabBar } from 'react-native-tab-view';

import { Chip, ChipText } from '@/design/chip';
import { Tab } from '@/design/tab/tab';
import { colorOf } from '@/design/tokens/colors';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';

import { useModeActions } from '../delete-mode/mode-store';

import { ConversationMailboxRoute } from './conversation-mailbox-route';
import {
  type MailboxTabRoute,
  useIndex,
  useMailboxTabStateActions,
  useRoutes,
} from './mailbox-tab-state-store';
import { ReceivedMailboxRoute } from './received-mailbox-route';
import { SentMailboxRoute } from './sent-mailbox-route';

const PAGES = {
  received: { Page: ReceivedMailboxRoute, event: LogEvent.event.letterListReceivedTabViewed },
  sent: { Page: SentMailboxRoute, event: LogEvent.event.letterListSentTabViewed },
  conversation: {
    Page: ConversationMailboxRoute,
    event: LogEvent.event.letterListConversationTabViewed,
  },
};

export function MailboxTab() {
  const index = useIndex();
  const routes = useRoutes();
  const { setIndex } = useMailboxTabStateActions();
  const { setMode } = useModeActions();

  const changeTab = (next: number) => {
    const route = routes[next];
    if (route) void logEvent(PAGES[route.key].event);
    setIndex(next);
    setMode('default');
  };

  return (
    <Tab<MailboxTabRoute>
      navigationState={{ index, routes: [...routes] }}
      onIndexChange={changeTab}
      renderScene={({ route }) => {
        const { Page } = PAGES[route.key];
        return <Page />;
      }}
      renderTabBar={({ tabBarProps }) => (
        <TabBar
          {...tabBarProps}
          scrollEnabled
          gap={8}
          style={barStyle}
          contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 8 }}
          tabStyle={{ width: 'auto' }}
          renderIndicator={() => null}
          renderTabBarItem={({ key, route, onLayout, onPress }) => (
            <Chip
              key={key}
              role="tab"
              size="lg"
              isActive={route.key === routes[index]?.key}
              className="bg-semantic-background-normal"
              onLayout={onLayout}
              onPress={onPress}
            >
              <ChipText>{route.title}</ChipText>
            </Chip>
          )}
        />
      )}
    />
  );
}

const barStyle = { backgroundColor: colorOf('semantic-background-normal'), elevation: 0, boxShadow: 'none' };
