/*
 * Names the fields of a trip that lists, calendars and forms read, building larger selections out
 * of smaller ones. A leaf fragment holds the fields; the ones above it spread it by its GraphQL
 * name and list its constant in the array, up to the list fragments that a query can spread. The
 * arrays are evaluated as the module loads, so a fragment must be declared above those that list
 * it. Where several spreads ask for the same field, GraphQL merges them.
 */
import { graphql } from '@/frame/data/graphql';

import { vacationAddFieldListItemFragment } from './leave-fragments';

/**
 * getMarkedDates works from the two dates alone and does not look at isDeleted, so the lists that
 * spread this select that flag themselves, for trips to be sorted out beforehand.
 */
export const getMarkedDatesFragment = graphql(`
  fragment GetMarkedDatesFragment on UserSchedule @_unmask {
    id
    startDate
    endDate
  }
`);

/**
 * Shared by the lookup of a day's trip and by the used and planned lists, so a field added here is
 * fetched for all of them.
 */
export const vacationScheduleListItemFragment = graphql(`
  fragment VacationScheduleListItemFragment on UserSchedule @_unmask {
    id
    name
    startDate
    endDate
    userVacationUsages {
      id
      amount
      userVacation {
        id
        type
      }
    }
  }
`);

/**
 * getVacationScheduleForDate returns the very element it found, so the fields for showing the trip
 * have to be on the same object as the dates it searches by.
 */
export const getVacationScheduleForDateFragment = graphql(
  `
    fragment GetVacationScheduleForDateFragment on UserSchedule @_unmask {
      id
      startDate
      endDate
      ...VacationScheduleListItemFragment
    }
  `,
  [vacationScheduleListItemFragment],
);

// The form of a trip

export const editScheduleFormFragment = graphql(`
  fragment EditScheduleFormFragment on UserSchedule @_unmask {
    id
    name
    startDate
    endDate
    userVacationUsages {
      id
      userVacationId
      amount
      userVacation {
        id
        amount
        name
      }
    }
  }
`);

/**
 * Repeats the usages of the edit form and adds, inside each leave, the fields of a list item;
 * expiryDate and isDeleted of the leave come only from that spread.
 */
export const vacationAddFieldInEditFragment = graphql(
  `
    fragment VacationAddFieldInEditFragment on UserSchedule @_unmask {
      id
      userVacationUsages {
        id
        userVacationId
        amount
        userVacation {
          id
          amount
          name
          ...VacationAddFieldListItemFragment
        }
      }
    }
  `,
  [vacationAddFieldListItemFragment],
);

/**
 * Each usage gives the id of its leave and the days drawn, without the leave itself.
 */
export const vacationScheduleUpdateAndDeleteButtonFragment = graphql(`
  fragment VacationScheduleUpdateAndDeleteButtonFragment on UserSchedule @_unmask {
    id
    userVacationUsages {
      id
      userVacationId
      amount
    }
  }
`);

/**
 * All three spreads select userVacationUsages; the result holds one list whose entries have the
 * fields of all three. The leave's list item fields come along through
 * VacationAddFieldInEditFragment, so they are not listed here.
 */
export const editScheduleFragment = graphql(
  `
    fragment EditScheduleFragment on UserSchedule @_unmask {
      id
      ...EditScheduleFormFragment
      ...VacationAddFieldInEditFragment
      ...VacationScheduleUpdateAndDeleteButtonFragment
    }
  `,
  [editScheduleFormFragment, vacationAddFieldInEditFragment, vacationScheduleUpdateAndDeleteButtonFragment],
);

// The vacation tab

export const calendarListFragment = graphql(
  `
    fragment CalendarListFragment on UserSchedule @_unmask {
      id
      ...GetMarkedDatesFragment
    }
  `,
  [getMarkedDatesFragment],
);

/**
 * The GraphQL name differs from the constant's: a spread must say
 * UserScheduleListInVacationHomeFragment, while the array takes the constant.
 */
export const vacationScheduleListInVacationHomeFragment = graphql(
  `
    fragment UserScheduleListInVacationHomeFragment on UserSchedule @_unmask {
      id
      isDeleted
      ...CalendarListFragment
      ...GetVacationScheduleForDateFragment
    }
  `,
  [calendarListFragment, getVacationScheduleForDateFragment],
);

/**
 * getDaysToNextTrip needs just the start and the deleted flag, as a trip that has begun no longer
 * counts, whatever its end.
 */
export const nextVacationDDayListItemInVacationHomeFragment = graphql(`
  fragment NextVacationDDayListItemInVacationHomeFragment on UserSchedule @_unmask {
    id
    startDate
    isDeleted
  }
`);

/** Brings the edit form's fields along, so that the form opens at once. */
export const dashboardListVacationScheduleInVacationHomeFragment = graphql(
  `
    fragment DashboardListUserScheduleInVacationHomeFragment on UserSchedule @_unmask {
      ...NextVacationDDayListItemInVacationHomeFragment
      ...EditScheduleFormFragment
    }
  `,
  [nextVacationDDayListItemInVacationHomeFragment, editScheduleFormFragment],
);

// The week card of the dashboard

export const weekCalendarListFragment = graphql(
  `
    fragment WeekCalendarListFragment on UserSchedule @_unmask {
      id
      ...GetMarkedDatesFragment
    }
  `,
  [getMarkedDatesFragment],
);

/**
 * Here too the names differ; the dashboard query spreads
 * UserScheduleListInVacationDashboardFragment. isDeleted is in neither spread, so it has to be
 * selected at this level.
 */
export const vacationScheduleListInVacationDashboardFragment = graphql(
  `
    fragment UserScheduleListInVacationDashboardFragment on UserSchedule @_unmask {
      id
      isDeleted
      ...WeekCalendarListFragment
      ...GetVacationScheduleForDateFragment
    }
  `,
  [weekCalendarListFragment, getVacationScheduleForDateFragment],
);

// The overview of the whole service

export const checkVacationDayFragment = graphql(`
  fragment CheckVacationDayFragmentFragment on UserSchedule @_unmask {
    id
    startDate
    endDate
  }
`);

/**
 * The spread repeats the doubled ending of the GraphQL name, which has to match the definition
 * letter for letter.
 */
export const vacationScheduleListInVacationAllViewFragment = graphql(
  `
    fragment VacationScheduleListInVacationAllViewFragment on UserSchedule @_unmask {
      id
      isDeleted
      ...CheckVacationDayFragmentFragment
    }
  `,
  [checkVacationDayFragment],
);

// Leave management

/** The days that a trip draws, by the type of leave. */
const tripUsageFragment = graphql(`
  fragment TripUsageFragment on UserSchedule @_unmask {
    id
    startDate
    isDeleted
    userVacationUsages {
      id
      amount
      userVacation {
        id
        type
      }
    }
  }
`);

/**
 * The past and the future item select the same fields; startDate is what tells them apart, once it
 * is compared with today.
 */
export const pastUsedVacationListItemInVacationManagementFragment = graphql(
  `
    fragment PastUsedVacationListItemInVacationManagementFragment on UserSchedule @_unmask {
      ...TripUsageFragment
    }
  `,
  [tripUsageFragment],
);

/**
 * Kept equal to the past item through TripUsageFragment, so both count days from the same data.
 */
export const futureUsedVacationListItemInVacationManagementFragment = graphql(
  `
    fragment FutureUsedVacationListItemInVacationManagementFragment on UserSchedule @_unmask {
      ...TripUsageFragment
    }
  `,
  [tripUsageFragment],
);

/**
 * Adds no field beyond the shared list item, whose id is merged with this one.
 */
export const usedListItemFragment = graphql(
  `
    fragment UsedListItemFragment on UserSchedule @_unmask {
      id
      ...VacationScheduleListItemFragment
    }
  `,
  [vacationScheduleListItemFragment],
);

/**
 * isDeleted comes only from this level, while startDate is also in the nested list item.
 */
export const vacationManagementTabUsedListFragment = graphql(
  `
    fragment VacationManagementTabUsedListFragment on UserSchedule @_unmask {
      id
      startDate
      isDeleted
      ...UsedListItemFragment
    }
  `,
  [usedListItemFragment],
);

/**
 * Has the same selection as the used item, but under its own name, so either can change without
 * the other.
 */
export const planListItemFragment = graphql(
  `
    fragment PlanListItemFragment on UserSchedule @_unmask {
      id
      ...VacationScheduleListItemFragment
    }
  `,
  [vacationScheduleListItemFragment],
);

/**
 * Unlike the used list it also asks for endDate by itself, though the nested item would bring it
 * too.
 */
export const vacationManagementTabPlanListFragment = graphql(
  `
    fragment VacationManagementTabPlanListFragment on UserSchedule @_unmask {
      id
      startDate
      endDate
      isDeleted
      ...PlanListItemFragment
    }
  `,
  [planListItemFragment],
);

/**
 * Spreads nothing, so fields added to the shared list item do not reach it. The name is the
 * trip's; of the leave only the type is taken.
 */
export const usedHistoryBottomSheetFragment = graphql(`
  fragment UsedHistoryBottomSheetFragment on UserSchedule @_unmask {
    id
    name
    startDate
    endDate
    userVacationUsages {
      id
      amount
      userVacation {
        type
      }
    }
  }
`);
