/*
 * Checks how the values of the leave form and the trip form turn into what is sent: the names that
 * stand in for blank ones, the conversion of days to UTC instants, and which fields are left out.
 */
import { toVacationInput, vacationFormSchema } from './leave/vacation-form';
import { getVacationDuration, toScheduleInput, vacationScheduleFormSchema } from './trip/schedule-form';

test('a leave without a name is called after its type, and one without an end is sent without', () => {
  const values = {
    name: '  ',
    type: 'SICK_LEAVE',
    totalAmount: 2,
    receivedDate: '2024-03-02',
    expiryDate: null,
  };
  // Parses before converting, because the trim happens in the schema: '  ' has to become '' before
  // the label of the type can replace it.
  const send = (changes: object) => toVacationInput(vacationFormSchema.parse({ ...values, ...changes }));
  expect(send({})).toEqual({
    name: '병가',
    type: 'SICK_LEAVE',
    totalAmount: 2,
    receivedDate: '2024-03-01T15:00:00.000Z',
  });
  // A day is sent as its midnight in Korea, nine hours ahead of UTC, so 31 March becomes 15:00 on
  // the 30th.
  expect(send({ name: ' 독감 ', expiryDate: '2024-03-31' })).toMatchObject({
    name: '독감',
    expiryDate: '2024-03-30T15:00:00.000Z',
  });
});

test('a trip without a name is called after its first day, and keeps leaves of which it draws no day', () => {
  const usage = (vacationId: number, amount: number) => ({
    vacationId,
    amount,
    remainingAmount: 5,
    name: '연가',
  });
  const values = { name: ' ', startDate: '2025-03-05', vacationUsages: [usage(2, 0), usage(1, 2)] };
  expect(toScheduleInput(vacationScheduleFormSchema.parse(values))).toEqual({
    name: '03월 05일 휴가',
    startDate: '2025-03-04T15:00:00.000Z',
    type: 'MILITARY_VACATION',
    vacationUsages: [
      { vacationId: 2, amount: 0 },
      { vacationId: 1, amount: 2 },
    ],
  });
  expect([0, 1, 2, 3].map(getVacationDuration)).toEqual([undefined, '1일', '1박 2일', '2박 3일']);
});
