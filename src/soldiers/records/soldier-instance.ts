import { graphql } from '@/frame/data/graphql';

export { createSoldierInstance } from '@/service-calendar/stored-soldier';

/** What `createSoldierInstance` needs. Unmasked: a record that spreads it can be handed over as it is. */
export const createSoldierInstanceFragment = graphql(`
  fragment CreateSoldierInstanceFragment on SoldierV2 @_unmask {
    startDate
    endDate
    clsPromotionDates0
    clsPromotionDates1
    clsPromotionDates2
    customedCls
    soldierType
  }
`);
