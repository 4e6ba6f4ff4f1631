/*
 * Runs the two form providers and the date hook without any screen. The first test follows which
 * changes of the start bring a warning about lost adjustments; the second checks how stored
 * soldiers turn into form values. The clock is fixed before each test, because a new form starts
 * from the present day.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { maskFragments } from '@/frame/data/graphql';

import {
  CreateSoldierFormProvider,
  EditSoldierFormProvider,
  editSoldierFormProviderFragment,
  useSoldierForm,
} from './soldier-form';
import { useUpdateSoldierFormDateFields } from './use-update-soldier-form-date-fields';

const stored = {
  id: 7,
  name: '김민준',
  startDate: '2025-03-14T15:00:00.000Z',
  endDate: '2026-08-31T15:00:00.000Z',
  clsPromotionDates0: null,
  clsPromotionDates1: null,
  clsPromotionDates2: null,
  customedCls: null as number | null,
  soldierType: 'Army',
  themeId: 'NO_SUCH_THEME',
  profileImageUrl: null,
  userSoldier: null,
};

/**
 * Any changes, even an empty object, open the form for the stored soldier; leaving them out opens
 * the form for a new one.
 */
function openForm(changes?: Partial<typeof stored>) {
  const data = maskFragments([editSoldierFormProviderFragment], { ...stored, ...changes });
  const wrapper = ({ children }: { children: ReactNode }) =>
    changes ? (
      <EditSoldierFormProvider data={data}>{children}</EditSoldierFormProvider>
    ) : (
      <CreateSoldierFormProvider>{children}</CreateSoldierFormProvider>
    );
  const { result } = renderHook(
    () => ({ form: useSoldierForm(), updateDates: useUpdateSoldierFormDateFields() }),
    { wrapper },
  );
  // These are the functions of the first render, and the tests keep calling them after later
  // updates.
  return result.current;
}

const warning = jest.spyOn(AlertDialog, 'warning').mockImplementation();
beforeEach(() => {
  warning.mockClear();
  // Months count from 0, so this is 15 March 2025, and the days in April below are month 3.
  jest.useFakeTimers({ now: new Date(2025, 2, 15, 13, 45) });
});
afterEach(() => jest.useRealTimers());

test('only dates that a person adjusted are mourned, and only once', () => {
  const { form, updateDates } = openForm();
  const adjust = (name: 'endDate' | 'clsPromotionDates.promotionDate1', date: Date) =>
    act(() => form.setValue(name, date, { shouldDirty: true }));
  const move = (day: number) => act(() => updateDates({ startDate: new Date(2025, 3, day, 13, 45) }));
  const computedEnd = form.getValues('endDate');

  // An end that is set back to the computed one equals the default again, so it is no longer dirty
  // and the move stays silent.
  adjust('endDate', new Date(2026, 7, 1));
  adjust('endDate', new Date(computedEnd));
  move(1);
  expect(warning).not.toHaveBeenCalled();

  // Moving to the 2nd warns about the end and resets it, so moving to the 3rd has nothing to warn
  // about. The 4th then loses a promotion date, and the 5th loses both, which gives one joint
  // warning: three in all.
  adjust('endDate', new Date(2026, 7, 1));
  move(2);
  move(3);
  adjust('clsPromotionDates.promotionDate1', new Date(2025, 9, 1));
  move(4);
  adjust('clsPromotionDates.promotionDate1', new Date(2025, 9, 1));
  adjust('endDate', new Date(2026, 7, 1));
  move(5);
  expect(warning.mock.calls.map(([{ title }]) => title)).toEqual([
    '조정된 전역일이 초기화됩니다.',
    '조정된 진급일이 초기화됩니다.',
    '조정된 진급일과 전역일이 초기화됩니다.',
  ]);
  // The last start is 5 April 2025, and the army's end follows from it: 18 months on, less a day,
  // is 4 October 2026. The time of day is carried along.
  expect(form.getValues('endDate')).toEqual(new Date(2026, 9, 4, 13, 45));
});

// The stored end, 2026-08-31T15:00Z, is 1 September in Korea and must open as that day on the
// device. A missing rank becomes undefined rather than null, so that none is selected.
test.each([
  [
    'an adjusted end is kept, an unknown theme is not',
    {},
    { soldierType: 'Army', themeId: 'MAIN', endDate: new Date(2026, 8, 1) },
  ],
  ['an unknown type counts as the army', { soldierType: 'Navy2' }, { soldierType: 'Army' }],
  [
    'an officer without a rank has none chosen',
    { soldierType: 'ROTC' },
    { soldierKind: 'Officer', class: undefined },
  ],
  ['a rank', { soldierType: 'ShortSergeant', customedCls: 11 }, { soldierKind: 'Noncom', class: 11 }],
])('opening a stored soldier: %s', (_, changes, expected) => {
  const values = openForm(changes).form.getValues();
  expect(values).toMatchObject({ startDate: new Date(2025, 2, 15), ...expected });
});
