/*
 * Holds the conversion tests as one function, which a test file calls with the zone its
 * environment runs in. The expected values are fixed instants, except where a text names an
 * instant itself and the device's zone changes the outcome. Single records go straight to the
 * converters, while whole lists are put into AsyncStorage and read back. Refused records are
 * checked through the calls of reportMessage, so the calling file has to mock that module.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { reportMessage } from '@/device/crash-reports';

import { decompressData } from '../compress-data';
import { readSoldierDate } from '../former-dates';
import {
  getVacationScheduleVariableData,
  getVacationScheduleVariableDataArray,
  getVacationVariableData,
  getVacationVariableDataArray,
} from '../former-leave';
import { getAllergyCodeVariableDataArray, getDeliciousMenuKeywordVariableDataArray } from '../former-meals';
import { getSoldierVariableData, getSoldierVariableDataArray } from '../former-soldiers';

/**
 * The instant at which a day begins in Korea: 2023-05-10 gives 2023-05-09T15:00:00.000Z.
 */
const korea = (day: string) => new Date(`${day}T00:00:00+09:00`).toISOString();

/** What the previous generation stored for a conscript who enlisted on a day of the device's calendar. */
const conscript = (options: object = {}, record: object = {}, soldier: object = {}) => ({
  ...record,
  soldier: {
    soldierKind: 'GeneralSoldier',
    soldierType: 'Army',
    soldierOptions: { startDate: '2023-05-10T00:00:00', ...options },
    ...soldier,
  },
});
const leave = { id: 'a', type: '연가', receivedDate: '2024-01-02', totalAmount: 10 };
/**
 * Uses up days of the leave with the id 'a' unless another id is given, which is the id of the
 * leave above.
 */
const trip = (id: string, amount: number, vacationId = 'a') => ({
  id,
  name: '여행',
  startDate: '2024-01-10',
  endDate: '2024-01-12',
  vacationUsages: [{ vacationId, amount }],
});

/** The rules of the conversion hold on a device of any zone. */
export function testConversion(deviceZone: string) {
  const isWest = deviceZone === 'America/Los_Angeles';
  // Undoes what checkFormerRecord does to a refused record, giving pairs of converter name and
  // record.
  const reports = () =>
    jest
      .mocked(reportMessage)
      .mock.calls.map(([text, extra]) => [
        text,
        JSON.parse(decompressData(extra?.['value'] as string)) as unknown,
      ]);

  // The tests share the mock and the storage, so reports or lists of one would otherwise count in
  // the next.
  beforeEach(async () => {
    jest.mocked(reportMessage).mockClear();
    await AsyncStorage.clear();
  });

  // Proves that the environment really set the zone; the expectations that depend on isWest mean
  // nothing without it.
  test(`the device is in ${deviceZone}`, () => {
    expect(Intl.DateTimeFormat().resolvedOptions().timeZone).toBe(deviceZone);
  });

  // The day that the device's calendar shows becomes midnight in Korea, held between 1950-01-01
  // and 2100-12-31. In Los Angeles 2023-04-30T15:00Z is 08:00 on April 30, in Seoul it is already
  // May 1.
  test.each([
    ['2023-05-01T00:00:00', '2023-05-01'],
    ['2023-05-01T23:59:59.999', '2023-05-01'],
    // Both are instants, which a device west of Greenwich shows on the day before.
    ['2023-05-01', isWest ? '2023-04-30' : '2023-05-01'],
    ['2023-04-30T15:00:00.000Z', isWest ? '2023-04-30' : '2023-05-01'],
    ['1949-12-30T00:00:00', '1950-01-01'],
    ['0001-01-01T00:00:00', '1950-01-01'],
    ['2101-02-01T00:00:00', '2100-12-31'],
  ])('the service date %s', (text, day) => {
    expect(readSoldierDate(text).toISOString()).toBe(korea(day));
  });

  // A time without a zone is taken as Korean time, whatever the device: 08:30 becomes 23:30Z of
  // the day before. A text with a zone is first shown on the device's clock, and that reading is
  // taken as Korean: 2024-01-09T15:00Z is 07:00 in Los Angeles, and 07:00 in Korea is 22:00Z on
  // January 8.
  test.each([
    ['2024-01-10', '2024-01-09T15:00:00.000Z'],
    ['2024-01-10T08:30:00', '2024-01-09T23:30:00.000Z'],
    // The clocks of Los Angeles skip this time.
    ['2024-03-10T02:30', '2024-03-09T17:30:00.000Z'],
    ['1920-01-10', '1920-01-09T15:00:00.000Z'],
    ['0024-01-10', '1000-01-01T00:00:00.000Z'],
    ['2024-01-09T15:00:00.000Z', isWest ? '2024-01-08T22:00:00.000Z' : '2024-01-09T15:00:00.000Z'],
    ['2024-01-10T00:00:00+09:00', isWest ? '2024-01-08T22:00:00.000Z' : '2024-01-09T15:00:00.000Z'],
  ])('the leave date %s', (text, instant) => {
    const { startDate, endDate } = getVacationScheduleVariableData({
      ...trip('t', 1),
      startDate: text,
      endDate: text,
    });
    expect([startDate, endDate]).toEqual([instant, instant]);
  });

  // The promotions of an Army soldier who started on 2023-05-10, when none is chosen.
  const computed = ['2023-08-01', '2024-02-01', '2024-08-01'];
  const at = (day: string) => `${day}T00:00:00`;
  // A date equal to the promotion before it is still in order; one day earlier resets all three.
  // Array.with copies, so the computed list stays intact for the other rows.
  test.each([
    ['nothing chosen', undefined, computed, true],
    ['no date set', [null, null, null], computed, true],
    ['one later date', [null, at('2024-03-05'), null], computed.with(1, '2024-03-05'), true],
    ['a date on the promotion before', [null, at('2023-08-01'), null], computed.with(1, '2023-08-01'), true],
    ['a date before the promotion before', [null, at('2023-07-31'), null], computed, false],
    ['one good and one bad date', [at('2023-09-01'), at('2024-03-01'), at('2024-02-01')], computed, false],
  ])('promotions with %s', (_, customedClsPromotionDates, days, isValid) => {
    const { soldierVariableData, hasValidClsPromotionDates } = getSoldierVariableData(
      conscript({ customedClsPromotionDates, customedCls: 3 }),
    );
    // The given customedCls of 3 must not appear for a general soldier. An undefined
    // profileImageUrl does no harm here, as toEqual passes over undefined properties.
    expect(soldierVariableData).toEqual({
      name: '브람벨트',
      themeId: 'MAIN',
      startDate: korea('2023-05-10'),
      endDate: korea('2024-11-09'),
      soldierKind: 'GeneralSoldier',
      soldierType: 'Army',
      isCongratsNotificationOn: false,
      clsPromotionDates0: korea(days[0] ?? ''),
      clsPromotionDates1: korea(days[1] ?? ''),
      clsPromotionDates2: korea(days[2] ?? ''),
    });
    expect(hasValidClsPromotionDates).toBe(isValid);
  });

  test('a career soldier keeps end and rank, and has no promotions', () => {
    // The chosen promotion lies before the start and would be reset for a general soldier. Here it
    // is ignored, and the flag stays true.
    const record = conscript(
      {
        // Neither the end nor the kind is compared with anything.
        customedEndDate: at('2020-06-30'),
        customedCls: 11,
        customedClsPromotionDates: [null, at('2020-01-01'), null],
      },
      { name: '', themeId: 'GOLD', isNotificationEnabled: true, profileImageUrl: 'file:///a.jpg' },
      { soldierType: 'ROTC' },
    );
    // The empty name stays empty, because the schema's default replaces only an absent one.
    expect(getSoldierVariableData(record)).toEqual({
      soldierVariableData: {
        name: '',
        themeId: 'GOLD',
        startDate: korea('2023-05-10'),
        endDate: korea('2020-06-30'),
        soldierKind: 'GeneralSoldier',
        soldierType: 'ROTC',
        profileImageUrl: 'file:///a.jpg',
        isCongratsNotificationOn: true,
        customedCls: 11,
      },
      hasValidClsPromotionDates: true,
    });
  });

  // Null is no substitute for an absent field: defaults and optional fields accept only undefined.
  // The promotions have to be exactly three.
  test.each([
    ['a name that is null', conscript({}, { name: null })],
    ['an unknown theme', conscript({}, { themeId: 'PINK' })],
    ['an unknown type', conscript({}, {}, { soldierType: 'SpaceForce' })],
    ['no start', conscript({ startDate: undefined })],
    ['a start that is no date', conscript({ startDate: 'soon' })],
    ['an end that is null', conscript({ customedEndDate: null })],
    ['two promotions', conscript({ customedClsPromotionDates: [null, null] })],
    ['four promotions', conscript({ customedClsPromotionDates: [null, null, null, null] })],
    ['nothing at all', null],
  ])('a soldier with %s is reported and left out', async (_, record) => {
    // A sound neighbour in the same list shows that one bad record doesn't take the others with
    // it.
    const good = conscript({}, { name: '민준', profileImageUrl: 'file:///b.jpg' });
    await AsyncStorage.setItem('key:user_v3', JSON.stringify([record, good]));
    const { soldierVariableDataArray, originalData } = await getSoldierVariableDataArray();
    expect(soldierVariableDataArray.map(({ name }) => name)).toEqual(['민준']);
    // The round trip through JSON drops an undefined startDate, just as storing the record did.
    expect(reports()).toEqual([['getSoldierVariableData', JSON.parse(JSON.stringify(record))]]);
    // The refused record stays in originalData, with its photo set to null even if it had none. A
    // record that is null has no fields to change and stays null.
    expect(JSON.parse(originalData ?? '')).toEqual([
      record && { ...JSON.parse(JSON.stringify(record)), profileImageUrl: null },
      { ...good, profileImageUrl: null },
    ]);
  });

  test('leaves count the days of the trips that could be converted', async () => {
    // A trip without an end is refused, so its 2 days must not be taken off leave 'a'.
    const broken = { ...trip('c', 2), endDate: null };
    // Names leave 'b' twice in one trip; only the first 4 days are expected to count.
    const twice = {
      ...trip('d', 1, 'b'),
      vacationUsages: [
        { vacationId: 'b', amount: 4 },
        { vacationId: 'b', amount: 9 },
      ],
    };
    await AsyncStorage.setItem(
      'key:vacationSchedules',
      JSON.stringify([trip('a', 3), trip('b', 4), broken, twice]),
    );
    // The third leave has a type that isn't known, the fourth an expiry that is null instead of
    // absent. Both are left out.
    await AsyncStorage.setItem(
      'key:vacations',
      JSON.stringify([
        leave,
        { ...leave, id: 'b', type: '위로휴가', totalAmount: 1, expiryDate: '2024-06-30' },
        { ...leave, type: '정기휴가' },
        { ...leave, expiryDate: null },
      ]),
    );
    const { vacationScheduleVariableDataArray: trips } = await getVacationScheduleVariableDataArray();
    expect(trips.map(({ vsid }) => vsid)).toEqual(['a', 'b', 'd']);
    // The amount is what remains of the total: 10 - 3 - 4 = 3 for 'a', and 1 - 4 = -3 for 'b', as
    // a leave may be overdrawn.
    expect((await getVacationVariableDataArray(trips)).vacationVariableDataArray).toEqual([
      {
        vid: 'a',
        name: '연가',
        type: 'ANNUAL_LEAVE',
        receivedDate: korea('2024-01-02'),
        expiryDate: null,
        totalAmount: 10,
        amount: 3,
      },
      {
        vid: 'b',
        name: '위로휴가',
        type: 'CONSOLATION_LEAVE',
        receivedDate: korea('2024-01-02'),
        expiryDate: korea('2024-06-30'),
        totalAmount: 1,
        amount: -3,
      },
    ]);
    // The unknown type of leave isn't reported.
    expect(reports().map(([text]) => text)).toEqual([
      'getVacationScheduleVariableData',
      'getVacationVariableData',
    ]);
  });

  test('days beyond what the back-end can answer are limited', () => {
    // A negative use adds days. The total is already cut to 2_147_483_647, and the remainder would
    // rise above it, so it has to be limited after the subtraction as well.
    const trips = [getVacationScheduleVariableData(trip('t', -9_999_999_999))];
    expect(getVacationVariableData({ ...leave, totalAmount: 9_999_999_999 }, trips)).toMatchObject({
      totalAmount: 2_147_483_647,
      amount: 2_147_483_647,
    });
  });

  test.each([
    ['외박', 'PASS'],
    ['외출', 'OUTING'],
    ['기타', 'ETC'],
    ['병가', 'SICK_LEAVE'],
  ])('the type of leave %s', (type, expected) => {
    expect(getVacationVariableData({ ...leave, type }, []).type).toBe(expected);
  });

  // Duplicates, a lone space and the code "99" pass, since nothing compares the texts with a list
  // of known ones. Only "", 3 and null are refused, and originalData still shows them.
  test('keywords and codes are texts, taken as they are', async () => {
    await AsyncStorage.setItem('key:selectedFoodKeywords', '["김치","",3,"김치"," "]');
    await AsyncStorage.setItem('key:selectedAllergy', '["01","99",null]');
    expect(await getDeliciousMenuKeywordVariableDataArray()).toEqual({
      deliciousMenuKeywordVariableDataArray: ['김치', '김치', ' '],
      originalData: '["김치","",3,"김치"," "]',
    });
    expect((await getAllergyCodeVariableDataArray()).allergyCodeVariableDataArray).toEqual(['01', '99']);
    expect(reports()).toEqual([
      ['getDeliciousMenuKeywordVariableData', ''],
      ['getDeliciousMenuKeywordVariableData', 3],
      ['getAllergyCodeVariableData', null],
    ]);
  });

  // Text that is no JSON and JSON that is no list both count as an empty list, yet originalData
  // keeps the text itself.
  test.each([[null], ['{"name":"민준"}'], ['not JSON'], ['null']])('the stored value %s', async (text) => {
    // After the clearing in beforeEach a key that was never set reads as null.
    if (text !== null) await AsyncStorage.setItem('key:user_v3', text);
    expect(await getSoldierVariableDataArray()).toEqual({
      soldierVariableDataArray: [],
      invalidClsPromotionSoldiers: [],
      originalData: text,
    });
    // Reports concern single records, and without a list there are none to convert.
    expect(reports()).toEqual([]);
  });
}
