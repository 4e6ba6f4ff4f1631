/*
 * Drives the hook through a component that draws nothing, feeding it viewable items by hand and
 * reading back the benefit ids that were sent. One instance lives through the whole test, so each
 * expectation builds on the counts before it.
 */
import type { ViewToken } from 'react-native';

import { draw } from '@/frame/testing/draw';

import { useImpressions } from './impressions';

test('a benefit counts once, when it and its list are seen', async () => {
  const isOnScreenRef = { current: false };
  let impressions!: ReturnType<typeof useImpressions>;
  function List() {
    impressions = useImpressions('DASHBOARD_CARD', isOnScreenRef);
    return null;
  }
  const { sent } = await draw(<List />, { addBenefitStat: new Error('lost') });
  const counted = () =>
    sent('AddBenefitStatMutation').map(({ data }) => (data as { benefitId: number }).benefitId);
  const see = (...keys: string[]) =>
    impressions.viewabilityConfigCallbackPairs[0]?.onViewableItemsChanged({
      viewableItems: keys.map((key) => ({ key }) as ViewToken),
    });

  see('1', '2');
  see('3');
  expect(counted()).toEqual([]);
  isOnScreenRef.current = true;
  impressions.sendHeldBack();
  expect(counted()).toEqual([1, 2, 3]);
  // 3 went out with the held-back keys, so only 4 is new.
  see('3', '4');
  impressions.sendHeldBack();
  expect(counted()).toEqual([1, 2, 3, 4]);
  impressions.startAnew();
  see('4');
  expect(counted()).toEqual([1, 2, 3, 4, 4]);
});
