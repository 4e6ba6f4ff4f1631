/*
 * Turns the listed soldiers into plain objects and sends them to the home-screen widget as one
 * JSON text. Conscripts go through the service calendar, which supplies their dates and the
 * promotions around today; the others keep their stored values. The widget therefore gets two
 * shapes in one list, told apart by soldierKind.
 */
import { useEffect } from 'react';

import { setWidgetFeed } from '@/device/widget-feed';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { isGeneralSoldierType, SoldierKind } from '@/service-calendar/codes';
import { GeneralSoldier } from '@/service-calendar/general-soldier';

import { createSoldierInstance, createSoldierInstanceFragment } from './soldier-instance';

export const soldierListWidgetFragment = graphql(
  `
    fragment SoldierListWidgetFragment on SoldierV2 {
      id
      name
      startDate
      endDate
      soldierKind
      customedCls
      ...CreateSoldierInstanceFragment
    }
  `,
  [createSoldierInstanceFragment],
);

type ListedSoldier = FragmentOf<typeof soldierListWidgetFragment>;

function widgetSoldierOf(data: ListedSoldier) {
  const stored = readFragment(soldierListWidgetFragment, data);
  const { id, name } = stored;
  // Type and kind must both say conscript. A record with type Army but kind Noncom stays undefined
  // here and takes the stored branch below.
  const soldier =
    isGeneralSoldierType(stored.soldierType) && stored.soldierKind === SoldierKind.GeneralSoldier
      ? createSoldierInstance(stored)
      : undefined;

  // Covers undefined as well as other classes of soldier, and narrows the type so that the
  // promotion methods below can be called.
  if (!(soldier instanceof GeneralSoldier)) {
    // The class travels as a code here because no promotion dates are computed to derive it from.
    const { soldierKind, startDate, endDate, customedCls: clsCode } = stored;
    return { id, name, soldierKind, startDate, endDate, clsPromotionDates: [], clsCode };
  }
  const { promotionDate0, promotionDate1, promotionDate2 } = soldier.getClsPromotionDates();
  return {
    id,
    name,
    soldierKind: soldier.soldierKind,
    startDate: soldier.startDate(),
    endDate: soldier.endDate(),
    clsPromotionDates: [promotionDate0, promotionDate1, promotionDate2],
    prevSalaryPromotionDate: soldier.getPrevSalaryPromotionDate(),
    nextSalaryPromotionDate: soldier.getNextSalaryPromotionDate(),
    prevClsPromotionDate: soldier.getPrevClsPromotionDate(),
    nextClsPromotionDate: soldier.getNextClsPromotionDate(),
  };
}

/** Keeps the home-screen widget at the soldiers of the home screen. Signing out empties it. */
export function useSetSoldierListWidgetData(list: readonly ListedSoldier[]) {
  // Runs after the first render and whenever the array's identity changes, so a caller that builds
  // a new array on each render writes the feed each time. An empty list is sent as `[]`.
  useEffect(() => setWidgetFeed(JSON.stringify(list.map(widgetSoldierOf))), [list]);
}
