/*
 * Tests the ads and the calculator choice with the native ad, consent and back button modules
 * mocked. Time is faked, so limits and countdowns pass only through `wait`. Two helpers named
 * `open` render their subject and answer the handles by which a test plays the ad network and the
 * user: one for the rewarded action, one for the back button. The last two tests cover the
 * banner's reloading and fallback, and what a reset does to the stored choice.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import * as consent from '@/device/ad-consent';
import { type AdEvent, createRewardedAd, startAdmob } from '@/device/admob';
import { Alert } from '@/device/alert';
import * as backButton from '@/device/back-button';
import * as network from '@/device/primary-ads';

import { resetAllStores } from '../storage/create';

import { AndroidExitAdModal } from './android-exit-ad-modal';
import { useIsNewCalculatorHydrated, useNewCalculatorStore } from './calculator-choice';
import { initializeAds } from './initialize-ads';
import { PrimaryNativeAdStoreProvider } from './primary-native-ad-store';
import { UnifiedBannerAd } from './unified-banner-ad';
import { useRewardAction } from './use-reward-action';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/device/alert', () => ({ Alert: { alert: jest.fn() } }));
// `watchBackButton` has to answer a function, because the modal's effect uses it as its cleanup.
jest.mock('@/device/back-button', () => ({
  leaveApp: jest.fn(),
  showSystemToast: jest.fn(),
  watchBackButton: jest.fn(() => () => undefined),
}));
jest.mock('@/device/ad-consent', () => ({
  hasAdConsent: jest.fn(),
  askForAdConsent: jest.fn(),
  doesGdprApply: jest.fn(),
  getPurposeConsents: jest.fn(),
  requestTrackingPermission: jest.fn(),
}));
jest.mock('@/device/admob', () => ({
  startAdmob: jest.fn(),
  createRewardedAd: jest.fn(),
  AdmobBanner: jest.requireActual('react-native').View,
}));
jest.mock('@/device/primary-ads', () => ({
  createPrimaryNativeAd: jest.fn(),
  PrimaryBannerView: jest.fn(() => null),
  PrimaryNativeAdView: jest.requireActual('react-native').View,
}));

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the calls but keeps the implementations, so a test sets those that it relies on
  // itself.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets promise callbacks run between timers. `wait(0)` therefore settles
 * pending work without moving the clock.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

describe('starting AdMob', () => {
  // `held` is the consent known beforehand, `asked` the outcome of asking. Both together still
  // start AdMob once, and a held consent is enough when asking fails. Where the GDPR applies,
  // purposes '10' lead to the tracking prompt and '01' don't; where it doesn't apply, empty
  // purposes are no obstacle.
  test.each([
    { held: true, asked: true, gdpr: false, purposes: '', starts: 1, tracking: 1 },
    { held: false, asked: true, gdpr: true, purposes: '10', starts: 1, tracking: 1 },
    { held: true, asked: new Error('offline'), gdpr: true, purposes: '01', starts: 1, tracking: 0 },
    { held: false, asked: false, gdpr: false, purposes: '', starts: 0, tracking: 0 },
  ])('%j', async ({ held, asked, gdpr, purposes, starts, tracking }) => {
    jest.mocked(consent.hasAdConsent).mockResolvedValue(held);
    jest.mocked(consent.askForAdConsent).mockImplementation(async () => {
      // An `Error` in the table means that the request rejects with it; any other value is its
      // answer.
      if (asked instanceof Error) throw asked;
      return asked;
    });
    jest.mocked(consent.doesGdprApply).mockResolvedValue(gdpr);
    jest.mocked(consent.getPurposeConsents).mockResolvedValue(purposes);
    await initializeAds();
    expect(startAdmob).toHaveBeenCalledTimes(starts);
    expect(consent.requestTrackingPermission).toHaveBeenCalledTimes(tracking);
  });
});

describe('an action for a watched ad', () => {
  const action = jest.fn();

  function open(skip = false) {
    const listeners = new Set<(event: AdEvent) => void>();
    const ad = {
      load: jest.fn(),
      show: jest.fn(async () => undefined),
      watch: (listener: (event: AdEvent) => void) => {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
    };
    // Every call gets this same ad, so the counts of `load` and `show` add up over all attempts of
    // a test.
    jest.mocked(createRewardedAd).mockReturnValue(ad);
    const { result, rerender } = renderHook(
      (props: { skip: boolean }) =>
        useRewardAction('unit', action, { title: '제목', message: '내용' }, props),
      { initialProps: { skip } },
    );
    return {
      ad,
      result,
      rerender,
      // Goes through a copy, so a listener that comes or goes during an event doesn't change who
      // hears it.
      tell: (event: AdEvent) => act(async () => [...listeners].forEach((listener) => listener(event))),
      press: () => act(async () => result.current.execute()),
      // Presses a button of the latest alert by its text. Without such an alert or button nothing
      // happens, and the expectation after it has to notice.
      answer: (text: string) =>
        act(async () =>
          jest
            .mocked(Alert.alert)
            .mock.lastCall?.[2]?.find((one) => one.text === text)
            ?.onPress?.(),
        ),
    };
  }

  test('runs once when the ad was watched to its end, and not when it was closed early', async () => {
    const { ad, tell, press, answer, result } = open();
    expect(result.current.isLoading).toBe(true);
    await press();
    // A press while the ad is still loading is without effect.
    expect(action).not.toHaveBeenCalled();

    await tell('loaded');
    await press();
    await answer('취소');
    expect(ad.show).not.toHaveBeenCalled();
    await press();
    await answer('확인');
    expect(ad.show).toHaveBeenCalledTimes(1);
    await tell('closed');
    expect(action).not.toHaveBeenCalled();
    // One load at the start and one after the early close, so that the user can try again.
    expect(ad.load).toHaveBeenCalledTimes(2);

    await tell('loaded');
    await tell('earned');
    // Earning isn't enough by itself: the action waits until the ad is closed and the app is in
    // view again.
    expect(action).not.toHaveBeenCalled();
    await tell('closed');
    expect(action).toHaveBeenCalledTimes(1);
  });

  test.each([
    [
      'takes too long',
      async ({ tell }: ReturnType<typeof open>) => {
        await wait(5000);
        // The ad arrives after the time limit. It must not bring the question back: the press
        // below runs the action directly.
        await tell('loaded');
      },
    ],
    ['fails to load', ({ tell }: ReturnType<typeof open>) => tell('failed')],
    [
      'cannot be played',
      async ({ ad, tell, press, answer }: ReturnType<typeof open>) => {
        ad.show.mockRejectedValueOnce(new Error('expired'));
        await tell('loaded');
        await press();
        await answer('확인');
        expect(action).toHaveBeenCalledTimes(1);
        // The failed showing has already run the action once. Clearing the count lets the press at
        // the end be counted by itself.
        action.mockClear();
      },
    ],
  ])('runs without an ad when it %s', async (_, happen) => {
    const gate = open();
    await happen(gate);
    expect(gate.result.current.isLoading).toBe(false);
    await gate.press();
    expect(action).toHaveBeenCalledTimes(1);
  });

  test('asks for no ad until it is needed', async () => {
    const { ad, press, rerender, result } = open(true);
    await press();
    expect(action).toHaveBeenCalledTimes(1);
    expect(ad.load).not.toHaveBeenCalled();
    // With `skip` the hook neither loads nor asks. Taking it away starts the first load, and with
    // it the waiting.
    rerender({ skip: false });
    expect(result.current.isLoading).toBe(true);
    expect(ad.load).toHaveBeenCalledTimes(1);
  });
});

describe('the back button on the home screen', () => {
  const content = { asset: '', headline: '광고 제목', body: '', extra: {} };

  async function open(hasAd: boolean) {
    jest.mocked(network.createPrimaryNativeAd).mockImplementation((_, { onReceived, onFailed }) => ({
      content,
      // Calls back within `load` itself, so the outcome is there as soon as the effects have run.
      load: () => (hasAd ? onReceived() : onFailed?.(new Error('none'))),
      destroy: jest.fn(),
    }));
    render(<AndroidExitAdModal />, { wrapper: PrimaryNativeAdStoreProvider });
    await wait(0);
    // The component listens once for as long as it has the focus, so this one listener stays valid
    // for the whole test.
    const press = jest.mocked(backButton.watchBackButton).mock.lastCall?.[0];
    return () => act(async () => press?.());
  }

  test('leaves the app at the second press within two seconds', async () => {
    const press = await open(false);
    await press();
    // The presses fall at 0, 2001 and 4000 ms. The second is 1 ms too late and counts as a new
    // first press, with its own toast; the third comes 1999 ms after it and leaves.
    await wait(2001);
    await press();
    expect(backButton.showSystemToast).toHaveBeenCalledTimes(2);
    expect(backButton.leaveApp).not.toHaveBeenCalled();
    await wait(1999);
    await press();
    expect(backButton.leaveApp).toHaveBeenCalledTimes(1);
  });

  test('shows the ad that is ready, and leaves only after the countdown', async () => {
    const press = await open(true);
    await press();
    screen.getByText('3초 뒤 앱을 종료하실 수 있습니다');
    // The event climbs from the text to the nearest ancestor with `onRequestClose`, which is the
    // modal.
    const pressInModal = () => fireEvent(screen.getByText('광고 제목'), 'requestClose');
    pressInModal();
    expect(screen.queryByText('닫기')).toBeNull();
    // Each second's timer is set by an effect after the render of the second before, hence one
    // `wait` for each.
    await wait(1000);
    await wait(1000);
    await wait(1000);
    screen.getByText('닫기');
    expect(backButton.leaveApp).not.toHaveBeenCalled();
    pressInModal();
    expect(backButton.leaveApp).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('광고 제목')).toBeNull();
    await wait(0);
    // The one that was shown is used up.
    expect(network.createPrimaryNativeAd).toHaveBeenCalledTimes(2);
  });
});

test('a banner loads anew after more than ten seconds away, and stays with AdMob once there was no ad', async () => {
  const load = jest.fn();
  jest.mocked(network.PrimaryBannerView).mockImplementation(({ ref }) => {
    // Puts a countable `load` where the banner looks for the view's own.
    if (ref && 'current' in ref) ref.current = { load };
    return <></>;
  });
  // Holds the app state listener registered last, by which the test sends the app away and back.
  let change: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener;
    return { remove: jest.fn() } as never;
  });
  render(<UnifiedBannerAd primaryUnitId="primary" admobUnitId="admob" />);
  // Exactly ten seconds away are not yet enough; eleven are. `loads` is the total so far, not the
  // number for that round.
  for (const [seconds, loads] of [
    [10, 0],
    [11, 1],
  ] as const) {
    change('background');
    await wait(seconds * 1000);
    change('active');
    expect(load).toHaveBeenCalledTimes(loads);
  }
  act(() => jest.mocked(network.PrimaryBannerView).mock.lastCall?.[0].onAdFailedToReceive?.());
  expect(screen.UNSAFE_getByProps({ unitId: 'admob' })).toBeTruthy();
});

test('the choice of calculator survives a restart, and a reset leaves the calculator able to go on', async () => {
  const { result } = renderHook(useIsNewCalculatorHydrated);
  const { toggle, reset } = useNewCalculatorStore.getState().actions;
  await wait(0);
  expect(result.current).toBe(true);
  // Negating the unset choice gives true, so the first toggle picks the new calculator.
  toggle();
  await wait(0);
  expect(JSON.parse((await AsyncStorage.getItem('calculator:newCalculator')) ?? '')).toEqual({
    state: { isNewCalculator: true },
    version: 0,
  });
  // The reset must empty the choice but not the knowledge that storage was read, or whoever waits
  // for that would wait on.
  resetAllStores();
  expect(result.current).toBe(true);
  expect(useNewCalculatorStore.getState().isNewCalculator).toBeUndefined();

  toggle();
  await wait(0);
  // Deliberately not awaited: the stored `true` is still being read when `reset` runs, and would
  // come back if the reset weren't repeated after the reading.
  void useNewCalculatorStore.persist.rehydrate();
  reset();
  await wait(0);
  expect(useNewCalculatorStore.getState().isNewCalculator).toBeUndefined();
});
