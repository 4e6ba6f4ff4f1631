/*
 * Checks the path from form values to what the back-end gets: the schema's refusals first, then
 * the conversion of days and the refusals of the service calendar. The fixtures are one conscript
 * and one noncom that pass as they are, and each case spoils them in one or two places.
 */
import { getErrorMessage } from '@/frame/errors/handlers';

import { soldierFormSchema } from './soldier-form-schema';
import { toSoldierInput } from './soldier-input';

/**
 * Without an offset the text is read in the device's zone. The time of 13:45 shows that only the
 * day counts, since the output must be a midnight.
 */
const day = (text: string) => new Date(`${text}T13:45:00`);

const common = {
  name: ' 김민준 ',
  startDate: day('2025-03-15'),
  endDate: day('2026-09-14'),
  themeId: 'MAIN',
  profileImage: null,
  isCongratsNotificationOn: true,
};
const conscript = {
  ...common,
  soldierKind: 'GeneralSoldier',
  soldierType: 'Army',
  clsPromotionDates: {
    promotionDate0: day('2025-06-01'),
    promotionDate1: day('2025-12-01'),
    promotionDate2: day('2026-06-01'),
  },
};
const noncom = { ...common, soldierKind: 'Noncom', soldierType: 'ShortSergeant', class: 11 };
const photo = { uri: 'file:///photo', uploadedUrl: null };

/**
 * Gives the message that a person would read, or undefined if the action passes, which is what a
 * case expecting no problem compares with.
 */
const problem = (action: () => unknown) => {
  try {
    action();
  } catch (error) {
    return getErrorMessage(error);
  }
  return undefined;
};

test.each([
  ['a blank name, before all else', { ...noncom, name: '  ', class: undefined }, '이름을 입력해 주세요.'],
  [
    'a photo under way',
    { ...conscript, profileImage: { ...photo, status: 'UPLOADING' } },
    '이미지를 올리고 있어요.',
  ],
  [
    'a photo that failed',
    { ...conscript, profileImage: { ...photo, status: 'ERROR' } },
    '업로드에 실패한 사진을 다시 올려주세요.',
  ],
  ['a missing rank', { ...noncom, class: undefined }, '계급을 선택해 주세요.'],
])('%s is refused', (_, values, message) => {
  expect(problem(() => soldierFormSchema.parse(values))).toBe(message);
});

// Midnight in Korea is 15:00 UTC of the day before, so 15 March becomes 2025-03-14T15:00Z. The
// conscript carries a rank and the noncom carries promotion dates, as after a change of kind, and
// both must come out as null.
test('every day goes out as its midnight in Korea, with what belongs to the kind', () => {
  expect(toSoldierInput(soldierFormSchema.parse({ ...conscript, class: 11 }))).toMatchObject({
    name: '김민준',
    startDate: '2025-03-14T15:00:00.000Z',
    endDate: '2026-09-13T15:00:00.000Z',
    customedCls: null,
    clsPromotionDates0: '2025-05-31T15:00:00.000Z',
    clsPromotionDates1: '2025-11-30T15:00:00.000Z',
    clsPromotionDates2: '2026-05-31T15:00:00.000Z',
  });
  const { clsPromotionDates } = conscript;
  expect(toSoldierInput(soldierFormSchema.parse({ ...noncom, clsPromotionDates }))).toMatchObject({
    customedCls: 11,
    clsPromotionDates0: null,
    clsPromotionDates1: null,
    clsPromotionDates2: null,
  });
});

const withPromotions = (dates: object) => ({
  ...conscript,
  clsPromotionDates: { ...conscript.clsPromotionDates, ...dates },
});

// The second case breaks two rules: the last promotion, 30 November, precedes the one of 1
// December, and the end precedes the start. The promotions must be the problem reported. Equal
// days are in order, so the last case passes.
test.each([
  ['an end on the first day', { ...noncom, endDate: day('2025-03-15') }, 'CUSTOMED_END_DATE_ERROR'],
  [
    'promotions out of order, before a wrong end',
    { ...withPromotions({ promotionDate2: day('2025-11-30') }), endDate: day('2025-03-01') },
    'CUSTOMED_CLS_PROMOTION_DATES_ERROR',
  ],
  ['two promotions on one day', withPromotions({ promotionDate2: day('2025-12-01') }), undefined],
])('%s', (_, values, message) => {
  expect(problem(() => toSoldierInput(soldierFormSchema.parse(values)))).toBe(message);
});
