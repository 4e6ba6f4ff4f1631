/*
 * Holds the two queries of the vacation home tab, one for trips and leaves and one for the user's
 * soldier, each composed from the fragments of the code that reads the results.
 */
import { graphql } from '@/frame/data/graphql';

import { dashboardListVacationInVacationHomeFragment } from '../records/leave-fragments';
import { getAnniversariesFragment } from '../records/soldier-fragments';
import {
  dashboardListVacationScheduleInVacationHomeFragment,
  vacationScheduleListInVacationHomeFragment,
} from '../records/trip-fragments';

/**
 * The trips are asked for twice, the second time under an alias, so that the calendar and the
 * dashboard each get a field with their own fragment.
 */
export const getVacationHomeDataQuery = graphql(
  `
    query GetVacationHomeData {
      getUserScheduleList {
        id
        ...UserScheduleListInVacationHomeFragment
      }
      getDashboardUserScheduleList: getUserScheduleList {
        id
        ...DashboardListUserScheduleInVacationHomeFragment
      }
      getUserVacationList {
        id
        ...DashboardListVacationInVacationHomeFragment
      }
    }
  `,
  [
    vacationScheduleListInVacationHomeFragment,
    dashboardListVacationScheduleInVacationHomeFragment,
    dashboardListVacationInVacationHomeFragment,
  ],
);

export const getUserInVacationHomeQuery = graphql(
  `
    query GetUserInVacationHome {
      user {
        id
        representativeSoldier {
          id
          startDate
          endDate
          ...GetAnniversariesFragment
        }
      }
    }
  `,
  [getAnniversariesFragment],
);
