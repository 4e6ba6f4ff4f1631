/*
 * Puts the reader together: the address gives the route, the providers hold the flip state and the
 * reader store, and the drawer wraps the page. The page loads the selected letter and shows an
 * error, a spinner or the sheet between the two bars. A tap on the body toggles the nav in the
 * store, and the bars, the arrows and the status bar follow from there.
 */
import { StatusBar as SystemStatusBar } from 'expo-status-bar';
import { useIsFocused } from 'expo-router/react-navigation';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { DragSafePressable } from '@/design/drag-safe-pressable';
import { FullScreenCentered } from '@/design/full-screen-centered';
import { Spinner } from '@/design/spinner';
import { CommonError } from '@/frame/errors/common-error';
import { UnmatchedError } from '@/frame/gates/unmatched-error';

import { FlipStateContextProvider } from '../papers/read/flip-state';
import { LetterPaper } from '../papers/read/letter-paper';

import { useFooterHeight, useHeaderHeight } from './bar-heights';
import { Footer } from './footer';
import { FallbackHeader, Header } from './header';
import { ListDrawer } from './list-drawer';
import { NavigateButtons } from './navigate-buttons';
import { type ReaderRoute, useReaderRoute } from './reader-route';
import { ReaderStoreProvider, useIsListOpen, useIsNavVisible, useReaderActions } from './reader-store';
import { Unsealing } from './unsealing';
import { useLetterViewScreenPageView, useLetterViewTracking } from './use-letter-view-events';
import { useReadLetter } from './use-read-letter';

/**
 * An address without a valid letter id or list type ends here, so everything below can count on a
 * complete route.
 */
export function LetterReaderScreen() {
  const route = useReaderRoute();
  return route ? <Reader route={route} /> : <UnmatchedError />;
}

/**
 * Both reports take the id from the route, not the selected one: moving on to a neighbour within
 * the reader doesn't report another view. The providers stand outside the drawer because the
 * drawer itself reads the store.
 */
function Reader({ route }: { route: ReaderRoute }) {
  useLetterViewScreenPageView(route.letterId);
  useLetterViewTracking(route.letterId);
  return (
    <FlipStateContextProvider>
      <ReaderStoreProvider letterId={route.letterId}>
        <ListDrawer route={route}>
          <Page route={route} />
        </ListDrawer>
      </ReaderStoreProvider>
    </FlipStateContextProvider>
  );
}

function Page({ route }: { route: ReaderRoute }) {
  const { data, letter, loading, refetch, isReceived, isUnopened } = useReadLetter(route);

  // The error takes the page only when there is nothing to show. If a later request fails while
  // data is still there, the letter stays.
  if (!loading && !data) {
    return (
      <View className="flex-1 bg-semantic-background-normal">
        <FallbackHeader />
        <FullScreenCentered className="z-0">
          <CommonError onPress={() => refetch()} />
        </FullScreenCentered>
      </View>
    );
  }
  // The key gives each letter an Arrival of its own. Without it, the remembered seal of the first
  // letter would also hold for its neighbours. Until the letter is there, the spinner stands in
  // its place, but the bars and arrows are already drawn.
  return (
    <View className="flex-1 bg-theme-neutral-40">
      <StatusBar />
      <Header data={letter} isReceived={isReceived} />
      <Body>
        {letter ? (
          <Arrival key={letter.id} isSealed={isUnopened}>
            <LetterPaper data={letter} />
          </Arrival>
        ) : (
          <View className="flex-1 items-center justify-center">
            <Spinner color="white" />
          </View>
        )}
        <NavigateButtons data={data?.getLetterSiblingIds} />
      </Body>
      <Footer data={letter} myMailboxId={data?.getMyMailbox.id} />
    </View>
  );
}

/** The battery and the clock: light on the backdrop, dark on the white bar, the list and the next screen. */
function StatusBar() {
  const isNavVisible = useIsNavVisible();
  const isListOpen = useIsListOpen();
  const isFocused = useIsFocused();
  return <SystemStatusBar style={isNavVisible || isListOpen || !isFocused ? 'dark' : 'light'} />;
}

/** A tap beside or on the letter shows or hides the bars; a swipe turns the sheet instead. */
function Body({ children }: { children: ReactNode }) {
  const { toggleIsNavVisible } = useReaderActions();
  return (
    <DragSafePressable
      tolerance={10}
      // The letter is for reading aloud, not one big button.
      accessible={false}
      role="none"
      tabIndex={-1}
      onPress={toggleIsNavVisible}
      className="flex-1"
      style={{ paddingTop: useHeaderHeight(), paddingBottom: useFooterHeight() }}
    >
      {children}
    </DragSafePressable>
  );
}

/** It counts as opened as soon as it is drawn: whether it came sealed must be remembered. */
function Arrival({ isSealed, children }: { isSealed: boolean; children: ReactNode }) {
  // useState keeps the value of the first render. isSealed turns false once the letter counts as
  // opened; following it would take Unsealing away in the middle of its movement and mount the
  // sheet anew.
  const [wasSealed] = useState(isSealed);
  return <View className="flex-1 px-4 py-2">{wasSealed ? <Unsealing>{children}</Unsealing> : children}</View>;
}
