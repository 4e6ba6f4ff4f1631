/*
 * Checks the JSON that the hook sends to the widget for three soldiers who differ only in kind,
 * type and class. The feed is mocked, so the test reads the text of the last call and compares it
 * after parsing, which is why dates appear as ISO strings.
 */
import { renderHook } from '@testing-library/react-native';

import { setWidgetFeed } from '@/device/widget-feed';
import { maskFragments } from '@/frame/data/graphql';

import { soldierListWidgetFragment, useSetSoldierListWidgetData } from './soldier-list-widget';

jest.mock('@/device/widget-feed', () => ({ setWidgetFeed: jest.fn() }));

/**
 * The end lies before the start on purpose, to show which soldiers get a computed end. 15:00 UTC
 * is midnight in Korea, so the start is 15 March 2024 there and the expected end 14 September
 * 2025, eighteen months less a day.
 */
const stored = {
  id: 7,
  name: '김민준',
  startDate: '2024-03-14T15:00:00.000Z',
  endDate: '2020-01-01T15:00:00.000Z',
  soldierKind: 'GeneralSoldier',
  soldierType: 'Army',
  customedCls: null,
  clsPromotionDates0: null,
  clsPromotionDates1: null,
  clsPromotionDates2: null,
};
const sergeant = { ...stored, soldierKind: 'Noncom', soldierType: 'ShortSergeant', customedCls: 11 };
const asStored = {
  id: 7,
  name: '김민준',
  soldierKind: 'Noncom',
  startDate: stored.startDate,
  endDate: stored.endDate,
  clsPromotionDates: [],
};

afterEach(() => jest.useRealTimers());

test('conscripts go to the widget with sound dates, all others as they are stored', () => {
  // The previous and next dates depend on the clock. 10 July falls between the salary dates of 1
  // July and 1 August, and between the class dates of 1 June and 1 December, Korean time.
  jest.useFakeTimers({ now: new Date('2024-07-10T00:00:00+09:00') });
  // The third soldier has a conscript's type but another kind, which is enough to be passed on as
  // stored.
  const list = [stored, sergeant, { ...stored, soldierKind: 'Noncom' }].map((soldier) =>
    maskFragments([soldierListWidgetFragment], soldier),
  );
  renderHook(() => useSetSoldierListWidgetData(list));

  expect(JSON.parse(jest.mocked(setWidgetFeed).mock.lastCall?.[0] ?? '')).toEqual([
    {
      id: 7,
      name: '김민준',
      soldierKind: 'GeneralSoldier',
      startDate: stored.startDate,
      endDate: '2025-09-13T15:00:00.000Z',
      clsPromotionDates: ['2024-05-31T15:00:00.000Z', '2024-11-30T15:00:00.000Z', '2025-05-31T15:00:00.000Z'],
      prevSalaryPromotionDate: '2024-06-30T15:00:00.000Z',
      nextSalaryPromotionDate: '2024-07-31T15:00:00.000Z',
      prevClsPromotionDate: '2024-05-31T15:00:00.000Z',
      nextClsPromotionDate: '2024-11-30T15:00:00.000Z',
    },
    { ...asStored, clsCode: 11 },
    { ...asStored, clsCode: null },
  ]);
});
