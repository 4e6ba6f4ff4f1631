import type { ApolloClient, FetchPolicy } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { dayOnDevice, plusDays } from '@/service-calendar/day-keys';

import { type CardRow, foodMenusByUnitQuery, processedMenuCardsData } from './menu-cards';

/** Asks for one unit after the other, until one has no answer. */
async function fetchCardRows(client: ApolloClient, foodUnitCodes: readonly string[], fetchPolicy: FetchPolicy) {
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
  /** Only the newest walk counts, and none once the screen has gone. */
  const newestWalk = useRef(0);

  const walk = async (fetchPolicy: FetchPolicy) => {
    const number = ++newestWalk.current;
    const isNewest = () => number === newestWalk.current;
    setIsLoading(true);
    try {
      const found = await fetchCardRows(client, foodUnitCodes, fetchPolicy);
      if (isNewest()) setRows(found);
    } finally {
      if (isNewest()) setIsLoading(false);
    }
  };

  const start = useEffectEvent(() => void walk('cache-first').catch(() => undefined));
  useEffect(() => {
    start();
    return () => {
      newestWalk.current++;
    };
  }, []);

  // An answer without menus would else be found again in the cache.
  return { rows, isLoading, retry: () => walk('network-only') };
}
