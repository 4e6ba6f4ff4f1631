/*
 * Checks what a press on a benefit does: which page or address it opens, what it counts, and when
 * a wandering finger cancels it. Router and browser are mocked, so the tests read the outcome from
 * their calls and from the mutations sent. Opener exercises the hook alone; the last test goes
 * through BenefitNavigator.Container, whose pressable does the check on movement.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';

import { Text } from '@/design/text/text';
import { openInAppBrowser } from '@/device/browser';
import { maskFragments } from '@/frame/data/graphql';
import { draw } from '@/frame/testing/draw';

import type { BenefitStatSource } from './benefit-stat';
import { BenefitNavigator, useBenefitNavigator, useBenefitNavigatorFragment } from './benefit-navigator';

jest.mock('expo-router', () => ({
  router: { push: jest.fn() },
  useNavigation: () => ({ isFocused: () => true }),
}));
jest.mock('@/device/browser', () => ({ openInAppBrowser: jest.fn() }));

type ClickAction = 'IN_APP_BROWSER' | 'DETAIL';
/**
 * Masks the fields as the hook's fragment expects them. The id 42 is the one that the expected
 * click and routes below refer to.
 */
const benefit = (clickAction: ClickAction, url = 'https://partner.example/') =>
  maskFragments([useBenefitNavigatorFragment], { id: 42, clickAction, url });

function Opener({
  onBrowserClose,
  ...props
}: {
  data: ReturnType<typeof benefit>;
  source?: BenefitStatSource;
  onBrowserClose?: () => void;
}) {
  const { onPress } = useBenefitNavigator({ ...props, onBrowserClose });
  return <Text onPress={onPress}>open</Text>;
}
const click = { data: { benefitId: 42, type: 'BENEFIT_LIST', countType: 'CLICK_COUNT' } };
const answers = { addBenefitStat: { id: 1 } };

// Clears the calls between tests, since the router and browser mocks are shared and the counts
// below start from zero.
beforeEach(() => jest.clearAllMocks());

test('a benefit with a page of its own opens it, counted for its placement alone', async () => {
  const { sent } = await draw(<Opener data={benefit('DETAIL')} source="BENEFIT_LIST" />, answers);
  fireEvent.press(screen.getByText('open'));
  expect(sent('AddBenefitStatMutation')).toEqual([click]);
  expect(router.push).toHaveBeenCalledWith({
    pathname: '/benefit/[id]',
    params: { id: '42', source: 'BENEFIT_LIST' },
  });

  // Without a source the same press still opens the page, but the route carries no source and the
  // number of mutations stays at one.
  screen.rerender(<Opener data={benefit('DETAIL')} />);
  fireEvent.press(screen.getByText('open'));
  expect(router.push).toHaveBeenLastCalledWith({ pathname: '/benefit/[id]', params: { id: '42' } });
  expect(sent('AddBenefitStatMutation')).toHaveLength(1);
});

test("a partner's page opens in the browser, whose closing is told", async () => {
  let close = () => {};
  // The executor runs at once, so close already holds the resolver before the press. The browser
  // then counts as open until the test calls close.
  jest.mocked(openInAppBrowser).mockReturnValue(new Promise((resolve) => (close = resolve)));
  const onBrowserClose = jest.fn();
  const data = benefit('IN_APP_BROWSER');
  // The count is made to fail here, to show that neither the opening nor the callback depends on
  // it.
  await draw(<Opener data={data} source="BENEFIT_LIST" onBrowserClose={onBrowserClose} />, {
    addBenefitStat: new Error('offline'),
  });
  await act(async () => fireEvent.press(screen.getByText('open')));
  expect(jest.mocked(openInAppBrowser).mock.calls[0]?.[0]).toBe('https://partner.example/');
  expect(router.push).not.toHaveBeenCalled();
  // Checked while the promise is still pending: the callback belongs to the closing of the
  // browser, not to its opening.
  expect(onBrowserClose).not.toHaveBeenCalled();
  await act(async () => close());
  expect(onBrowserClose).toHaveBeenCalledTimes(1);

  // This address is refused, so the total stays at the one call from the first press.
  screen.rerender(<Opener data={benefit('IN_APP_BROWSER', 'intent://scan')} />);
  fireEvent.press(screen.getByText('open'));
  expect(openInAppBrowser).toHaveBeenCalledTimes(1);
});

test('a finger that wanders opens nothing', async () => {
  // Masked twice: benefit() covers the fields for the hook, and the outer call covers the result
  // for the container, which unmasks one layer and passes on the rest.
  const data = maskFragments([BenefitNavigator.fragment], { id: 42, ...benefit('DETAIL') });
  await draw(
    <BenefitNavigator.Container data={data}>
      <Text>card</Text>
    </BenefitNavigator.Container>,
  );
  // Both presses start at x = 10. Ending at 13, three away, opens nothing; ending at 12, two away,
  // still counts as a press. The calls add up over the loop, so the refused press has to come
  // first.
  for (const [to, times] of [
    [13, 0],
    [12, 1],
  ] as const) {
    // pressIn sets the starting point that the end of the press is measured against, so it must be
    // fired before each press.
    fireEvent(screen.getByText('card'), 'pressIn', { nativeEvent: { pageX: 10, pageY: 10 } });
    fireEvent.press(screen.getByText('card'), { nativeEvent: { pageX: to, pageY: 10 } });
    expect(router.push).toHaveBeenCalledTimes(times);
  }
});
