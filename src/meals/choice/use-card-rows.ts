import type { ApolloClient, FetchPolicy } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';

import { dayOnDevice, plusDays } from '@/service-calendar/day-keys';

import { type CardRow, foodMenusByUnitQuery, processedMenuCardsData } from './menu-cards';

/** Asks for one unit after the other, until one has no answer. */
async function fetchCardRows(
  client: ApolloClient,
  foodUnitCodes: readonly string[],
  fetchPolicy: FetchPolicy,
) {
  const today = dayOnDevice(Date.now());
  const rows: CardRow[] = [];
  for (const foodUnitCode of foodUnitCodes) {
    const { data } = await client.query({
      query: foodMenusByUnitQuery,
      variables: { foodUnitCode, startDate: plusDays(today, -1), endDate: today },
      fetchPolicy,
    });
    if (!data?.foodMenusByUnit) break;
    rows.push(processedMenuCardsData(data.foodMenusByUnit, today));
  }
  return rows;
}

/** The cards of each unit, in the order of the codes, which stay the same as long as the screen does. */
export function useCardRows(foodUnitCodes: readonly string[]) {
  const client = useApolloClient();
  const [rows, setRows] = useState<readonly CardRow[]>([]);
  const [isLoading, setIsLoading] = useState(true);

  const walk = (fetchPolicy: FetchPolicy) =>
    fetchCardRows(client, foodUnitCodes, fetchPolicy)
      .then(setRows)
      .finally(() => setIsLoading(false));

  const start = useEffectEvent(() => void walk('cache-first').catch(() => undefined));
  useEffect(() => start(), []);

  const retry = () => {
    setIsLoading(true);
    // An answer without menus would else be found again in the cache.
    return walk('network-only');
  };
  return { rows, isLoading, retry };
}
