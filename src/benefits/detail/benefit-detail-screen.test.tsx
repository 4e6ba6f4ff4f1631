/**
 * @jest-environment ./src/service-calendar/tests/zone-environment.js
 * @jest-environment-options {"zone": "America/Los_Angeles"}
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { openInAppBrowser } from '@/device/browser';
import { type Answers, draw } from '@/frame/testing/draw';

import { BenefitDetailScreen } from './benefit-detail-screen';

/**
 * Jest lifts the mock calls above the imports and lets their factories refer to outer variables
 * only if the name starts with "mock". The arrow function below reads it at render time, after it
 * has been set.
 */
const mockRoute = jest.fn();
jest.mock('expo-router', () => ({
  useLocalSearchParams: () => mockRoute() as object,
  useNavigation: () => ({ isFocused: () => true }),
  router: {},
}));
jest.mock('@/device/browser', () => ({ openInAppBrowser: jest.fn(async () => undefined) }));
jest.mock('@/device/share', () => ({ shareLink: jest.fn() }));
// Renders just the header and footer it is given, so the tests reach them without loading a page.
jest.mock('../content-viewer/notion-viewer', () => ({
  NotionViewer: {
    Root: ({ HeaderComponent, FooterComponent }: Record<string, React.ReactNode>) => (
      <>
        {HeaderComponent}
        {FooterComponent}
      </>
    ),
  },
}));

/**
 * The period is whole days in Korea, nine hours ahead of UTC: 15:00 UTC on March 31 is midnight on
 * April 1 there. In the Los Angeles zone set above, that start still falls on March 31, so
 * formatting in the device's zone would fail the test of the head.
 */
const benefit = {
  id: 42,
  title: '국밥 할인',
  type: 'NORMAL',
  url: 'https://partner.example/',
  startDate: '2025-03-31T15:00:00.000Z',
  endDate: '2025-04-30T14:59:59.999Z',
  contentUrl: 'https://pages.example/output.html',
  contentImageUrls: [],
  precaution: null,
  benefitCategory: null,
  benefitReaction: null,
} as const;

/**
 * The answers are spread last, so a test can replace the default one for the count. The default
 * route has no source.
 */
const open = (answers: Answers, route: object = { id: '42' }) => {
  mockRoute.mockReturnValue(route);
  return draw(<BenefitDetailScreen />, { addBenefitStat: { id: 1 }, ...answers });
};
const use = () => act(async () => fireEvent.press(screen.getByRole('button', { name: '혜택 이용하기' })));

beforeEach(() => jest.clearAllMocks());

test('what happens on the page counts for the placement that led to it', async () => {
  // This object is changed later in the test, so that the retry gets the benefit where the first
  // request got an error.
  const answers: Answers = { getBenefit: new Error('lost'), addBenefitStat: { id: 1 } };
  mockRoute.mockReturnValue({ id: '42', source: 'BENEFIT_LIST' });
  const { client, sent } = await draw(<BenefitDetailScreen />, answers);
  const counted = () => sent('AddBenefitStatMutation').map(({ data }) => data);
  // Without a benefit the button is the disabled fallback, so the press counts nothing, and no
  // view has been counted either.
  await use();
  expect(counted()).toEqual([]);

  answers.getBenefit = benefit;
  await act(async () => fireEvent.press(screen.getByText('다시 시도하기')));
  const count = (countType: string) => ({ benefitId: 42, type: 'BENEFIT_LIST', countType });
  expect(counted()).toEqual([count('DETAIL_VIEW_COUNT')]);
  // Fetching again brings new data to a page that is already open, which must not count as a
  // second view.
  await act(async () => void (await client.reFetchObservableQueries()));
  await use();
  await use();
  // Drops the view counted first. Each press of the button counts, even a repeated one.
  expect(counted().slice(1)).toEqual([count('CTA_CLICK_COUNT'), count('CTA_CLICK_COUNT')]);
  expect(openInAppBrowser).toHaveBeenCalledTimes(2);
});

// A source that is absent, empty or unknown stops the counting but not the button, which still
// opens the address.
test.each([{ id: '42' }, { id: '42', source: '' }, { id: '42', source: 'ELSEWHERE' }])(
  'nothing counts when the page was opened with %j',
  async (route) => {
    const { sent } = await open({ getBenefit: benefit }, route);
    await use();
    expect(openInAppBrowser).toHaveBeenCalledTimes(1);
    expect(sent('AddBenefitStatMutation')).toEqual([]);
  },
);

test('the head of the page', async () => {
  await open({ getBenefit: benefit });
  expect(screen.getByText('혜택 기간: 2025.04.01 ~ 2025.04.30')).toBeTruthy();
  expect(screen.queryByText('브람벨트 혜택')).toBeNull();
  // Removes the first page, so the queries below can find only the second.
  screen.unmount();

  const always = { ...benefit, type: 'BASIC', endDate: '9999-12-31T23:59:59.999Z' } as const;
  await open({ getBenefit: { ...always, id: 43, benefitCategory: { id: 1, name: '맛집' } } }, { id: '43' });
  expect(screen.getByText('혜택 기간: 상시')).toBeTruthy();
  expect(screen.getByText('맛집')).toBeTruthy();
  expect(screen.getByText('브람벨트 혜택')).toBeTruthy();
});

test('an address without an id asks for nothing', async () => {
  // Zero is no valid id, so the error appears without a request.
  const { sent } = await open({}, { id: '0' });
  expect(screen.getByText('오류가 발생했어요.')).toBeTruthy();
  expect(sent('BenefitDetailScreenQuery')).toEqual([]);
});
