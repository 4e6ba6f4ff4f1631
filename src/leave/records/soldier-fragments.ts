/*
 * Selects the dates of service and promotion from which anniversaries are worked out, and reaches
 * them from a user through the representative soldier.
 */
import { graphql } from '@/frame/data/graphql';

export const getAnniversariesFragment = graphql(`
  fragment GetAnniversariesFragment on SoldierV2 @_unmask {
    id
    soldierType
    startDate
    endDate
    clsPromotionDates0
    clsPromotionDates1
    clsPromotionDates2
  }
`);

export const repSoldierContainerFragment = graphql(
  `
    fragment RepSoldierContainerFragment on User @_unmask {
      id
      representativeSoldier {
        ...GetAnniversariesFragment
      }
    }
  `,
  [getAnniversariesFragment],
);
