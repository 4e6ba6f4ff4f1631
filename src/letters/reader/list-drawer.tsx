/*
 * Lays a drawer with the list over the right side of the reader. Whether it is open is kept in the
 * reader store: the footer's button sets it there, and the drawer reports its own opening and
 * closing back to the same place. The list to show follows from the route's letter type, and it is
 * mounted only once it is wanted.
 */
import { useIsFocused } from 'expo-router/react-navigation';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Drawer } from 'react-native-drawer-layout';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { watchBackButton } from '@/device/back-button';
import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';

import { ConversationLetterList, ReceivedLetterList, SentLetterList } from './drawer-lists';
import type { ReaderRoute } from './reader-route';
import { useIsListOpen, useReaderActions } from './reader-store';

/**
 * The keys are the values of LETTER_TYPE, so that the route's letterType picks its entry directly.
 * A new type needs an entry here too.
 */
const LISTS = {
  received: { title: '받은 편지함', List: ReceivedLetterList },
  sent: { title: '보낸 편지함', List: SentLetterList },
  conversation: { title: '주고받은 편지함', List: ConversationLetterList },
};

/** The list from which the letter was opened, at the side of the reader. */
export function ListDrawer({ route, children }: { route: ReaderRoute; children: ReactNode }) {
  const isOpen = useIsListOpen();
  const { setIsListOpen } = useReaderActions();
  const isFocused = useIsFocused();
  useEffect(() => {
    // The result is handed to React as the effect's cleanup. The back button closes the list only
    // while it is open and this screen is in front; a screen on top keeps the button for itself.
    if (isOpen && isFocused) return watchBackButton(() => setIsListOpen(false));
    return undefined;
  }, [isFocused, isOpen, setIsListOpen]);

  // Most letters are read without it: its list loads when it is first drawn out.
  const [isWanted, setIsWanted] = useState(isOpen);
  // Setting state while rendering makes React render again at once, and the check for isWanted
  // keeps that from going on forever. It is never set back, so a closed list stays mounted.
  if (isOpen && !isWanted) setIsWanted(true);

  // The start of a drag already makes the list wanted, since isOpen may not change until the
  // drawer has been pulled out.
  return (
    <Drawer
      open={isOpen}
      onOpen={() => setIsListOpen(true)}
      onClose={() => setIsListOpen(false)}
      onGestureStart={() => setIsWanted(true)}
      drawerPosition="right"
      // A browser could scroll to the closed drawer.
      style={{ overflow: 'hidden' }}
      drawerStyle={{ width: '80%' }}
      overlayAccessibilityLabel="목록 닫기"
      renderDrawerContent={() => (
        <View className="flex-1" aria-hidden={!isOpen} {...{ inert: !isOpen }}>
          {isWanted && <DrawerContent route={route} />}
        </View>
      )}
    >
      {children}
    </Drawer>
  );
}

function DrawerContent({ route }: { route: ReaderRoute }) {
  const { title, List } = LISTS[route.letterType];
  const paddingTop = useSafeAreaInsets().top;
  return (
    <View className="flex-1 bg-semantic-background-normal" style={{ paddingTop }}>
      <SubAppBar>
        <SubAppBarTitle>
          <SubAppBarTitleText>{title}</SubAppBarTitleText>
        </SubAppBarTitle>
        <SubAppBarDivider />
      </SubAppBar>
      <List route={route} />
    </View>
  );
}
