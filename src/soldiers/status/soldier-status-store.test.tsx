/*
 * Draws a small component inside the real providers and checks when its figures of the day turn
 * over. Fake timers move the clock, a mock store plays the focus of the screen, and a captured set
 * of listeners plays the state of the app. The cases cover midnight, a return to the app, a return
 * to the screen and a page next to the one in view.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { createStore } from 'zustand';

import { createSoldier } from '@/service-calendar/create-soldier';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';

import { FocusStatusProvider } from './focus-status';
import {
  SoldierStatusStoreProvider,
  useDayFigure,
  useIsInMilitaryService,
  useSoldierStatusSubscription,
} from './soldier-status-store';

/**
 * The name must begin with "mock": Jest lifts jest.mock above the other code and lets its factory
 * use only outside variables named that way.
 */
const mockScreen = createStore(() => ({ isFocused: true }));
jest.mock('expo-router', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  const { useStore } = jest.requireActual<typeof import('zustand')>('zustand');
  return {
    useIsFocused: () => useStore(mockScreen).isFocused,
    useFocusEffect: (effect: () => void | (() => void)) => {
      const isFocused = useStore(mockScreen, (state) => state.isFocused);
      // Like the real hook, it runs the effect on focus and again for a new function, and cleans
      // up when focus is lost.
      useEffect(() => (isFocused ? effect() : undefined), [effect, isFocused]);
    },
  };
});

const inKorea = (time: string) => new Date(`${time}+09:00`);

const soldier = createSoldier('Army', {
  startDate: inKorea('2026-01-05T00:00'),
  customedEndDate: inKorea('2027-07-04T00:00'),
  timezone: TIMEZONE_KOREA,
});

function Figures({ page }: { page: number }) {
  // The index stays 0, so page 0 makes this the page in view and page 1 makes it a neighbour.
  useSoldierStatusSubscription({ soldier, index: 0, page });
  const dday = useDayFigure(() => soldier.dday());
  const clsCode = useDayFigure(() => soldier.getClsCode());
  const isInMilitaryService = useIsInMilitaryService();
  return <Text>{`${dday}, rank ${clsCode}, ${isInMilitaryService ? 'serving' : 'free'}`}</Text>;
}

/**
 * No initial values are given, so the store starts with nobody in service. The word "serving"
 * therefore appears only after a refresh.
 */
const figures = (page = 0) => (
  <FocusStatusProvider>
    <SoldierStatusStoreProvider>
      <Figures page={page} />
    </SoldierStatusStoreProvider>
  </FocusStatusProvider>
);

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const focus = (isFocused: boolean) => act(() => mockScreen.setState({ isFocused }));

let changeAppState: (state: AppStateStatus) => void;

beforeEach(() => {
  // Half a second before midnight in Korea: 499 ms still show the old day, one more shows the new
  // one.
  jest.useFakeTimers({ now: inKorea('2027-03-31T23:59:59.500') });
  mockScreen.setState({ isFocused: true });
  AppState.currentState = 'active';
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    const listen = listener as (state: AppStateStatus) => void;
    listeners.add(listen);
    return { remove: () => listeners.delete(listen) };
  });
  changeAppState = (state) => {
    AppState.currentState = state;
    // Goes through a copy, as a listener may remove itself or add another while it is called.
    act(() => [...listeners].forEach((listener) => listener(state)));
  };
});
afterEach(() => jest.useRealTimers());

const yesterday = 'D-95, rank 2, serving';
/**
 * From 1 April to 4 July there are 29 + 31 + 30 + 4 = 94 days.
 */
const today = 'D-94, rank 3, serving';

test('the figures turn over at each midnight of Korea', () => {
  render(figures());
  pass(499);
  expect(screen.getByText(yesterday)).toBeOnTheScreen();
  pass(1);
  expect(screen.getByText(today)).toBeOnTheScreen();
  pass(24 * 3_600_000);
  expect(screen.getByText('D-93, rank 3, serving')).toBeOnTheScreen();
  // From D-93 this lands on the end date itself, when the soldier is already free.
  pass(93 * 24 * 3_600_000);
  expect(screen.getByText('D-0, rank 100, free')).toBeOnTheScreen();
});

test('a night in a pocket, without timers, is made up for on return', () => {
  render(figures());
  changeAppState('background');
  // Moves the clock without firing any timer, so only the return can bring the new day.
  jest.setSystemTime(inKorea('2027-04-01T08:00'));
  expect(screen.getByText(yesterday)).toBeOnTheScreen();
  changeAppState('active');
  expect(screen.getByText(today)).toBeOnTheScreen();
});

test('a screen behind another one waits until it is in front again', () => {
  render(figures());
  focus(false);
  pass(1000);
  expect(screen.getByText(yesterday)).toBeOnTheScreen();
  focus(true);
  expect(screen.getByText(today)).toBeOnTheScreen();
});

test('a neighbour of the page in view has turned over before a swipe shows it', () => {
  render(figures(1));
  pass(1000);
  expect(screen.getByText(/^D-94/)).toBeOnTheScreen();
});
