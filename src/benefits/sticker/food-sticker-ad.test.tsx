/*
 * Runs the fetcher against prepared answers that are swapped between steps, with a hand-driven
 * focus in place of real navigation. The steps build on each other: benefit 1 is drawn first, 2
 * comes with a new focus, 3 with the app's return from the background, and null takes the sticker
 * away.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { useEffect } from 'react';
import { AppState } from 'react-native';

import { draw } from '@/frame/testing/draw';

import { FoodStickerAdFetcher } from './food-sticker-ad';
import { VisibilityContext } from './visibility-context';

let focus: () => void;
jest.mock('expo-router', () => ({
  router: { push: jest.fn() },
  useNavigation: () => ({ isFocused: () => true }),
  // The effect starts on mount. `focus` then runs its cleanup before starting it again, as leaving
  // the screen and coming back would.
  useFocusEffect: (effect: () => () => void) =>
    jest.requireActual<{ useEffect: typeof useEffect }>('react').useEffect(() => {
      let end = effect();
      focus = () => {
        end();
        end = effect();
      };
      return () => end();
    }, [effect]),
}));

const benefit = (id: number, border: boolean | null = null) => ({
  id,
  border,
  clickAction: 'DETAIL' as const,
  url: 'https://partner.example/',
  logoImageUrl: `https://partner.example/${id}.png`,
});

test('the sticker counts once, changes with each return, and opens its benefit', async () => {
  const setState = jest.spyOn(AppState, 'addEventListener');
  const close = jest.fn();
  const answers = {
    getRandomBenefit: benefit(1) as ReturnType<typeof benefit> | null,
    addBenefitStat: { id: 1 },
  };
  const { sent } = await draw(
    <VisibilityContext value={{ isVisible: true, close }}>
      <FoodStickerAdFetcher />
    </VisibilityContext>,
    answers,
  );
  const logo = () => screen.getByRole('button', { name: '추천 혜택 보기' });
  // Being drawn and being looked at ask together.
  expect(sent('GetRandomBenefitQuery')).toHaveLength(1);
  // The object is changed in place, so the next request is answered with the new benefit.
  answers.getRandomBenefit = benefit(2);
  await act(async () => focus());
  fireEvent.press(logo());
  expect(router.push).toHaveBeenCalledWith({
    pathname: '/benefit/[id]',
    params: { id: '2', source: 'FOOD_STICKER' },
  });

  // The new focus ended the first watch and began another, so the listener registered last is the
  // live one.
  const change = setState.mock.lastCall?.[1] as (state: string) => void;
  answers.getRandomBenefit = benefit(3);
  await act(async () => {
    change('background');
    change('active');
  });
  fireEvent.press(logo());
  fireEvent.press(screen.getByRole('button', { name: '광고 닫기' }));
  expect(close).toHaveBeenCalledTimes(1);
  // Only benefit 1 has a view, because the container stays mounted while benefits change. Clicks
  // go to the benefit on show, and closing sends nothing.
  expect(sent('AddBenefitStatMutation').map(({ data }) => data)).toEqual([
    { benefitId: 1, type: 'FOOD_STICKER', countType: 'ADVERTISING_MATERIAL_VIEW_COUNT' },
    { benefitId: 2, type: 'FOOD_STICKER', countType: 'CLICK_COUNT' },
    { benefitId: 3, type: 'FOOD_STICKER', countType: 'CLICK_COUNT' },
  ]);

  answers.getRandomBenefit = null;
  await act(async () => focus());
  expect(screen.queryByRole('button')).toBeNull();
});
