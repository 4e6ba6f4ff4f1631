/*
 * Draws the whole details screen with a fixed clock and prepared answers, and checks the texts a
 * user would read. Each test calls open, which sets the representative flag and waits for the
 * data, and then finds a figure by the title in front of it. The cases cover whose leave is shown,
 * midnight in Korea, the day of discharge, a failing pay table and a career soldier.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { type Answers, draw } from '@/frame/testing/draw';
import { useIsRepresentative } from '@/soldiers/records/representative';

import { ViewDetailsScreen } from './view-details-screen';

// Jest lifts this call above the imports, so the factory fetches React itself. The focus effect
// runs as a plain effect, and the id in the route is that of the conscript below.
jest.mock('expo-router', () => ({
  useFocusEffect: jest.requireActual<typeof import('react')>('react').useEffect,
  useLocalSearchParams: () => ({ id: '101' }),
  useNavigation: () => ({ isFocused: () => true }),
}));
// Turns the hook into a mock whose answer open sets for each test.
jest.mock('@/soldiers/records/representative');

/**
 * The explicit offset keeps the tests independent of the time zone of the machine.
 */
const korea = (moment: string) => new Date(`${moment}+09:00`);
const day = (date: string) => korea(`${date}T00:00`).toISOString();

const conscript = {
  id: 101,
  name: '민준',
  soldierType: 'Army',
  startDate: day('2024-06-17'),
  endDate: day('2025-12-16'),
  salaryMetadata: [{ cls: 2, amount: 1_200_000, startDate: day('2025-01-01') }],
};
const outing = (startDate: string, isDeleted: boolean) => ({
  id: isDeleted ? 1 : 2,
  startDate: day(startDate),
  endDate: day(startDate),
  isDeleted,
  userVacationUsages: [],
});

async function open(isRepresentative: boolean, answers: Answers = {}) {
  jest.mocked(useIsRepresentative).mockReturnValue(isRepresentative);
  // A test's own answers are spread last, so they can replace the conscript.
  const drawn = await draw(<ViewDetailsScreen />, { getSoldier: conscript, ...answers });
  // Lets pending promises settle, with their state updates inside act, before a test reads the
  // screen.
  await act(async () => undefined);
  return drawn;
}

const texts = () => screen.getAllByText(/./).map(({ children }) => children.join(''));
/**
 * Relies on a row drawing its value right after its title, and takes the first match.
 */
const valueOf = (title: string) => texts()[texts().indexOf(title) + 1];

// Ten minutes before midnight in Korea, so a short advance reaches the next day.
beforeEach(() => jest.useFakeTimers({ now: korea('2025-08-29T23:50'), doNotFake: ['queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

test('the user’s leave counts for his own soldier alone, and deleted trips and leaves for nobody', async () => {
  const leave = {
    type: 'ANNUAL_LEAVE',
    expiryDate: null,
    userVacationUsages: [{ id: 1, amount: 5 }],
  } as const;
  // From 29 August the deleted outing would give 3 days, the kept one gives 6. The kept leave has
  // 24 - 5 = 19 days left; the deleted one would add 4.
  const answers: Answers = {
    getUserScheduleList: [outing('2025-09-01', true), outing('2025-09-04', false)],
    getUserVacationList: [
      { ...leave, id: 1, totalAmount: 24, isDeleted: false },
      { ...leave, id: 2, totalAmount: 9, isDeleted: true },
    ],
  };
  await open(true, answers);
  fireEvent.press(screen.getByText('더 보기'));
  expect([valueOf('휴가까지'), valueOf('남은 휴가일')]).toEqual(['6일', '19일']);
  screen.unmount();

  await open(false);
  fireEvent.press(screen.getByText('더 보기'));
  expect(texts()).not.toContain('개인 일정');
  expect(texts()).not.toContain('남은 휴가일');
});

test('the figures follow midnight in Korea', async () => {
  await open(false);
  expect([valueOf('남은 복무일'), valueOf('호봉 승급일까지')]).toEqual(['109일', '3일']);
  // Moves the clock to 00:01 on 30 August, so both counts drop by one without new data.
  act(() => jest.advanceTimersByTime(11 * 60_000));
  expect([valueOf('남은 복무일'), valueOf('호봉 승급일까지')]).toEqual(['108일', '2일']);
});

test('from the first moment of the discharge day the promotions are history', async () => {
  await open(false, { getSoldier: { ...conscript, endDate: day('2025-08-30') } });
  expect(texts()).toContain('계급별 보기');
  // Brings the clock exactly to the end date, where the card must already change; the fold belongs
  // to the form before discharge.
  act(() => jest.advanceTimersByTime(10 * 60_000));
  expect(texts()).not.toContain('계급별 보기');
  expect(texts()).toContain('진급완료');
});

test('a failing pay table leaves the other cards alone', async () => {
  // The first call answers the screen's own query; those after it, the pay card's among them,
  // fail.
  const getSoldier = jest.fn().mockReturnValueOnce(conscript).mockReturnValue(new Error('offline'));
  await open(false, { getSoldier });
  expect(texts()).toEqual(expect.arrayContaining(['월급', '오류가 발생했어요.', '남은 시간']));
  expect(screen.queryByText('다시 시도하기')).toBeNull();
});

test('a career has neither promotions nor a conscript’s pay', async () => {
  const { sent } = await open(false, { getSoldier: { ...conscript, soldierType: 'ROTC' } });
  expect(valueOf('계급')).toBe('소위');
  expect(texts()).not.toContain('진급일');
  expect(texts()).not.toContain('월급');
  // The pay query has the same name, so a single request shows that it was not sent.
  expect(sent('GetViewDetailsScreenQuery')).toHaveLength(1);
});
