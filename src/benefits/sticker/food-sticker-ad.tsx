/*
 * Fetches a random premium benefit and shows it as a sticker. The fetcher owns the query and its
 * refetch, so focus, a return to the foreground and the navigator's `onBrowserClose` all change
 * the benefit the same way. The container turns the data into a press handler and one counted
 * view, and leaves closing to the visibility context.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent } from 'react';

import { watchForeground } from '@/device/foreground';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';

import { useBenefitNavigator, useBenefitNavigatorFragment } from '../records/benefit-navigator';
import { useAddBenefitStat } from '../records/benefit-stat';

import { StickerAd } from './sticker-ad';
import { useVisibilityContext } from './visibility-context';

export const foodStickerAdFragment = graphql(
  `
    fragment FoodStickerAdFragment on BenefitV2 {
      id
      ...UseBenefitNavigatorFragment
      ...StickerAdFragment
    }
  `,
  [useBenefitNavigatorFragment, StickerAd.fragment],
);

const getRandomBenefitQuery = graphql(
  `
    query GetRandomBenefitQuery {
      getRandomBenefit(type: PREMIUM) {
        id
        ...FoodStickerAdFragment
      }
    }
  `,
  [foodStickerAdFragment],
);

/** Another benefit each time the screen comes back into view. */
export function FoodStickerAdFetcher() {
  const { data, refetch } = useCustomQuery(getRandomBenefitQuery, { fetchPolicy: 'no-cache' });

  // Keeps its identity as long as `refetch` does, so the focus effect isn't restarted by every
  // render. A failed refetch is dropped without an unhandled rejection.
  const drawAnother = useCallback(() => void refetch().catch(() => undefined), [refetch]);
  useFocusEffect(
    useCallback(() => {
      drawAnother();
      return watchForeground({ onReturn: drawAnother });
    }, [drawAnother]),
  );

  const benefit = data?.getRandomBenefit;
  // There is no key by id: a new benefit updates the mounted container and adds no view. A null
  // answer unmounts it, so a later benefit counts again.
  return benefit && <FoodStickerAdContainer data={benefit} onBrowserClose={drawAnother} />;
}

interface ContainerProps {
  data: FragmentOf<typeof foodStickerAdFragment>;
  onBrowserClose?: () => void;
}

export function FoodStickerAdContainer({ data, onBrowserClose }: ContainerProps) {
  const benefit = readFragment(foodStickerAdFragment, data);
  const { close } = useVisibilityContext();
  const { onPress } = useBenefitNavigator({ data: benefit, source: 'FOOD_STICKER', onBrowserClose });

  // Once, even when another benefit takes its place.
  const addStat = useAddBenefitStat();
  // Reads the benefit of the latest render without being a dependency, which lets the effect below
  // run on mount alone.
  const countImpression = useEffectEvent(() =>
    addStat(benefit.id, 'FOOD_STICKER', 'ADVERTISING_MATERIAL_VIEW_COUNT'),
  );
  useEffect(() => countImpression(), []);

  return <StickerAd.Container data={benefit} onPress={onPress} onClose={close} />;
}
