import { graphql } from '@/frame/data/graphql';

import { getAnniversariesFragment } from '../records/soldier-fragments';
import { vacationScheduleListInVacationDashboardFragment } from '../records/trip-fragments';

/** Another query bears the same name: never refetch this one by it. */
export const getVacationDashboardDataQuery = graphql(
  `
    query GetVacationDashboardData {
      user {
        id
        representativeSoldier {
          id
          ...GetAnniversariesFragment
        }
      }
      getUserScheduleList {
        id
        ...UserScheduleListInVacationDashboardFragment
      }
    }
  `,
  [getAnniversariesFragment, vacationScheduleListInVacationDashboardFragment],
);
