/*
 * Fetches the signed-in user's representative soldier; the hook gives undefined while there is no
 * data and passes on a null user or soldier as undefined or null respectively.
 */
import { graphql } from '../data/graphql';
import { useCustomQuery } from '../data/use-custom-query';

export const getRepresentativeSoldierQuery = graphql(`
  query GetRepresentativeSoldier {
    user {
      id
      representativeSoldier {
        id
        name
        startDate
        endDate
        clsPromotionDates0
        clsPromotionDates1
        clsPromotionDates2
        customedCls
        soldierType
        soldierKind
      }
    }
  }
`);

export const useRepresentativeSoldier = () =>
  useCustomQuery(getRepresentativeSoldierQuery).data?.user?.representativeSoldier;
