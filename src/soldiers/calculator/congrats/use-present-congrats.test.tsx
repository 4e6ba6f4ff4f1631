/*
 * Mounts the congratulations hook inside its providers, with a mocked router and a focus flag kept
 * in a small store, and counts the pushes to the router. The clock stands at 4 June 2027, thirty
 * days before the end of service, so a milestone is due in both tests. Each opened soldier has an
 * id of its own, because nothing here clears the record of what has been presented.
 */
import { act, renderHook } from '@testing-library/react-native';
import { router } from 'expo-router';
import { createStore } from 'zustand';

import { maskFragments } from '@/frame/data/graphql';
import { createSoldier } from '@/service-calendar/create-soldier';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';
import { setEditedSoldierId } from '@/soldiers/records/edit/edited-soldier';
import { FocusStatusProvider } from '@/soldiers/status/focus-status';
import { SoldierPageProvider } from '@/soldiers/status/soldier-page';

import { usePresentCongrats, usePresentCongratsFragment } from './use-present-congrats';

const mockScreen = createStore(() => ({ isFocused: false }));
// Jest lifts this call above the imports and lets the factory refer to outer variables only if
// their names begin with mock. Reading the flag through useStore makes a change of focus render
// the hook again.
jest.mock('expo-router', () => {
  const { useStore } = jest.requireActual<typeof import('zustand')>('zustand');
  return { router: { push: jest.fn() }, useIsFocused: () => useStore(mockScreen).isFocused };
});

const inKorea = (day: string) => new Date(`${day}T00:00+09:00`);
const soldier = createSoldier('Army', {
  startDate: inKorea('2026-01-05'),
  customedEndDate: inKorea('2027-07-04'),
  timezone: TIMEZONE_KOREA,
});

function openCalculator(id: number) {
  const soldierData = maskFragments([usePresentCongratsFragment], { id, name: '김민준' });
  renderHook(() => usePresentCongrats({ soldier, soldierData, index: 0, page: 0 }), {
    wrapper: ({ children }) => (
      <FocusStatusProvider>
        <SoldierPageProvider soldier={soldier} index={0}>
          {children}
        </SoldierPageProvider>
      </FocusStatusProvider>
    ),
  });
}

/**
 * Wrapped in act so that the renders and effects set off by the change are done before the next
 * count.
 */
const focus = (isFocused: boolean) => act(() => mockScreen.setState({ isFocused }));
const presented = () => jest.mocked(router.push).mock.calls.length;

beforeEach(() => {
  jest.useFakeTimers({ now: inKorea('2027-06-04') });
  jest.mocked(router.push).mockClear();
});

test('congratulations wait until the calculator is in front, and come once', () => {
  focus(false);
  openCalculator(1);
  expect(presented()).toBe(0);
  focus(true);
  expect(presented()).toBe(1);
  focus(false);
  focus(true);
  expect(presented()).toBe(1);
});

test('whoever comes back from editing the soldier sees the calculator first', () => {
  focus(true);
  setEditedSoldierId(2);
  openCalculator(2);
  // Soldier 2 was just edited, so nothing opens; soldier 3, under the same focus and date, shows
  // that only the matching id is held back.
  expect(presented()).toBe(0);
  openCalculator(3);
  expect(presented()).toBe(1);
});
