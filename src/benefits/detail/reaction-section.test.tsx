/*
 * Checks the reaction buttons against scripted answers: that a press shows at once, that a refusal
 * takes it back, and that nothing is sent before the reaction is known. The buttons are found by
 * label and selected state, so what is tested is what assistive technology is told.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { tick } from '@/device/haptics';
import { type Answers, draw, never, refusal } from '@/frame/testing/draw';

import { BenefitDetailScreenReactionSection } from './reaction-section';

// The section reads its id from the route, so this 42 is the one expected in the variables.
jest.mock('expo-router', () => ({ useLocalSearchParams: () => ({ id: '42' }) }));
jest.mock('@/device/haptics', () => ({ tick: jest.fn() }));
jest.mock('@/design/toast/alert-dialog', () => ({ AlertDialog: { warning: jest.fn(), error: jest.fn() } }));

type Reaction = 'HELPFUL' | 'DISAPPOINTING' | null;
const benefit = (myReaction: Reaction) => ({ id: 42, benefitReaction: { myReaction } });

const open = (answers: Answers) => draw(<BenefitDetailScreenReactionSection.Container />, answers);
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const isSelected = (name: string) => screen.queryByRole('button', { name, selected: true }) !== null;
/**
 * Helpful first, disappointing second; [false, false] means no reaction.
 */
const shown = () => [isSelected('유익해요'), isSelected('아쉬워요')];

beforeEach(() => jest.clearAllMocks());

// The cases are a first reaction, a change to the other one and a removal. A change is sent as a
// create alone, with no delete before it.
test.each([
  [
    null,
    '유익해요',
    'CreateBenefitReactionMutation',
    { data: { benefitId: 42, type: 'HELPFUL' } },
    [true, false],
  ],
  [
    'HELPFUL',
    '아쉬워요',
    'CreateBenefitReactionMutation',
    { data: { benefitId: 42, type: 'DISAPPOINTING' } },
    [false, true],
  ],
  ['HELPFUL', '유익해요', 'DeleteBenefitReactionMutation', { benefitId: 42 }, [false, false]],
] as const)(
  'with %s, a press on %s shows before the answer, and counts once',
  async (before, name, operation, variables, after) => {
    // The mutations are never answered, so a changed button can only come from the optimistic
    // response.
    const { sent } = await open({
      getBenefit: benefit(before),
      createBenefitReaction: never,
      deleteBenefitReaction: never,
    });
    await press(name);
    expect(shown()).toEqual(after);
    // The first press is still pending, so this one and the next must be dropped, whichever button
    // they hit. The single request and the single tick below show it.
    await press(name);
    await press('아쉬워요');
    expect(sent(operation)).toEqual([variables]);
    expect(tick).toHaveBeenCalledTimes(1);
  },
);

// Each mutation has one refusal with a warning of its own. In the last case a delete is refused
// with the code meant for a create, so it falls through to the general error dialog.
test.each([
  [null, 'BENEFIT_REACTION_ALREADY_EXISTS_ERROR', '이미 리액션을 했어요.'],
  ['HELPFUL', 'BENEFIT_REACTION_ALREADY_DELETED_ERROR', '이미 리액션을 삭제했어요.'],
  ['HELPFUL', 'BENEFIT_REACTION_ALREADY_EXISTS_ERROR', undefined],
] as const)('with %s, the refusal %s undoes the press', async (before, code, warning) => {
  await open({
    getBenefit: benefit(before),
    createBenefitReaction: refusal(code),
    deleteBenefitReaction: refusal(code),
  });
  await press('유익해요');
  // The reaction is back to what it was before the press.
  expect(shown()).toEqual([before === 'HELPFUL', false]);
  if (warning) expect(jest.mocked(AlertDialog.warning).mock.calls[0]?.[0].title).toBe(warning);
  else expect(AlertDialog.error).toHaveBeenCalledTimes(1);
  // A refusal must also free the buttons: the second tick shows that this press was not dropped.
  await press('유익해요');
  expect(tick).toHaveBeenCalledTimes(2);
});

// An unanswered query must not be taken for "no reaction", or the press would send a create.
test('nothing is sent while the reaction is unknown', async () => {
  const { sent } = await open({ getBenefit: never });
  await press('유익해요');
  expect(AlertDialog.warning).toHaveBeenCalledTimes(1);
  expect(tick).not.toHaveBeenCalled();
  expect(sent('CreateBenefitReactionMutation')).toEqual([]);
});
