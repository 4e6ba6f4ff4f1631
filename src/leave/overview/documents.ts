/*
 * Holds the queries of the all-view screen and its tabs. Each spreads a fragment that is defined
 * beside the records, and must also pass it in the array after the text, or the spread would have
 * no definition.
 */
import { graphql } from '@/frame/data/graphql';

import { restMilitaryLifeListFragment, totalMilitaryLifeListFragment } from '../records/leave-fragments';
import { repSoldierContainerFragment } from '../records/soldier-fragments';
import { vacationScheduleListInVacationAllViewFragment } from '../records/trip-fragments';

export const getRepSoldierQuery = graphql(
  `
    query GetRepSoldier {
      user {
        id
        ...RepSoldierContainerFragment
      }
    }
  `,
  [repSoldierContainerFragment],
);

/**
 * Takes no vacationId, so its result is the cached list of all trips, the one to which addTrip
 * adds.
 */
export const getUserScheduleListInVacationAllViewQuery = graphql(
  `
    query GetUserScheduleListInVacationAllView {
      getUserScheduleList {
        id
        ...VacationScheduleListInVacationAllViewFragment
      }
    }
  `,
  [vacationScheduleListInVacationAllViewFragment],
);

/**
 * Reads the same field as the query for the other tab, but with a fragment of its own.
 */
export const getUserVacationListInTabTotalMilitaryLifeListQuery = graphql(
  `
    query GetUserVacationListInTabTotalMilitaryLifeList {
      getUserVacationList {
        id
        ...TotalMilitaryLifeListFragment
      }
    }
  `,
  [totalMilitaryLifeListFragment],
);

export const getUserVacationListInTabRestMilitaryLifeListQuery = graphql(
  `
    query GetUserVacationListInTabRestMilitaryLifeList {
      getUserVacationList {
        id
        ...RestMilitaryLifeListFragment
      }
    }
  `,
  [restMilitaryLifeListFragment],
);
