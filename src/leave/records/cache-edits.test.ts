/*
 * Plays a new trip through the app's own cache, with no network. One leave and an empty list of
 * trips are written first, then the trip as a mutation would leave it; after that it is added
 * twice and its days are given back. Since readQuery returns null when a field is missing, the
 * checks on the lists also show that the cached records are complete.
 */
import { cache } from '@/frame/data/cache';
import { graphql } from '@/frame/data/graphql';

import { addTrip, giveDaysBack } from './cache-edits';
import { editScheduleFormFragment, vacationScheduleListInVacationHomeFragment } from './trip-fragments';

const listsQuery = graphql(
  `
    query Lists {
      getUserScheduleList {
        id
        ...UserScheduleListInVacationHomeFragment
        ...EditScheduleFormFragment
      }
      getUserVacationList {
        id
        name
        totalAmount
        amount
        userVacationUsages {
          id
          amount
        }
      }
    }
  `,
  [vacationScheduleListInVacationHomeFragment, editScheduleFormFragment],
);
/**
 * With a vacationId the list is cached apart from the list of all trips, so the test can tell
 * which of them addTrip changed.
 */
const tripsQuery = graphql(`
  query Trips($vacationId: Int) {
    getUserScheduleList(vacationId: $vacationId) {
      id
    }
  }
`);
/**
 * The document holds two fragments, this one and the one that it spreads, so writeFragment has to
 * be given the name.
 */
const savedTripFragment = graphql(
  `
    fragment SavedTrip on UserSchedule @_unmask {
      ...UserScheduleListInVacationHomeFragment
    }
  `,
  [vacationScheduleListInVacationHomeFragment],
);

/**
 * The usage names its leave as an object and has no userVacationId. drawDays must fill that in, or
 * listsQuery couldn't be read whole.
 */
const trip = {
  __typename: 'UserSchedule' as const,
  id: 9,
  name: '여행',
  startDate: '2025-03-04T15:00:00.000Z',
  endDate: '2025-03-05T15:00:00.000Z',
  isDeleted: false,
  userVacationUsages: [
    {
      __typename: 'UserVacationUsage' as const,
      id: 5,
      amount: 2,
      userVacation: { __typename: 'UserVacation' as const, id: 1, type: 'ANNUAL_LEAVE' as const },
    },
  ],
};

const lists = () => cache.readQuery({ query: listsQuery });
const leave = () => lists()?.getUserVacationList[0];

test('a new trip joins the list of all trips once, and draws its days until they are given back', () => {
  cache.reset();
  cache.writeQuery({
    query: listsQuery,
    data: {
      getUserScheduleList: [],
      getUserVacationList: [
        {
          __typename: 'UserVacation',
          id: 1,
          name: '연가',
          totalAmount: 10,
          amount: 10,
          userVacationUsages: [],
        },
      ],
    } as never,
  });
  cache.writeQuery({ query: tripsQuery, variables: { vacationId: 3 }, data: { getUserScheduleList: [] } });
  // As after the answer to a mutation.
  cache.writeFragment({
    fragment: savedTripFragment,
    fragmentName: 'SavedTrip',
    data: trip,
  });
  addTrip(cache, trip);
  // The second call must change nothing: trip 9 is already listed, and usage 5 already stands on
  // the leave.
  addTrip(cache, trip);

  // Whole, so no screen needs to ask the network.
  expect(lists()?.getUserScheduleList).toMatchObject([
    { id: 9, userVacationUsages: [{ userVacationId: 1 }] },
  ]);
  // The rest is reckoned from the total, 10 - 2 = 8. Taking the days off the previous rest would
  // have made it 6 after two calls.
  expect(leave()).toMatchObject({ amount: 8, userVacationUsages: [{ id: 5, amount: 2 }] });
  expect(cache.readQuery({ query: tripsQuery })?.getUserScheduleList).toHaveLength(1);
  const ofOneLeave = cache.readQuery({ query: tripsQuery, variables: { vacationId: 3 } });
  expect(ofOneLeave?.getUserScheduleList).toEqual([]);

  // Takes ids of usages, not of trips: 5 is the usage and 9 the trip.
  giveDaysBack(cache, [5]);
  expect(leave()).toMatchObject({ amount: 10, userVacationUsages: [] });
});
