// Many screens share these. Next to one of the screens they would make modules import each other in circles.
import { graphql } from '@/frame/data/graphql';

/** What the figures of days granted, drawn and left are made of. */
export const leaveBalanceFragment = graphql(`
  fragment LeaveBalanceFragment on UserVacation @_unmask {
    id
    type
    expiryDate
    totalAmount
    isDeleted
    userVacationUsages {
      id
      amount
    }
  }
`);

// The vacation tab

export const restVacationListItemInVacationHomeFragment = graphql(
  `
    fragment RestVacationListItemInVacationHomeFragment on UserVacation @_unmask {
      ...LeaveBalanceFragment
    }
  `,
  [leaveBalanceFragment],
);

/**
 * Its fields come only through LeaveBalanceFragment, so a field added there reaches this item too.
 */
export const restStayOutListItemInVacationHomeFragment = graphql(
  `
    fragment RestStayOutListItemInVacationHomeFragment on UserVacation @_unmask {
      ...LeaveBalanceFragment
    }
  `,
  [leaveBalanceFragment],
);

/**
 * Both spreads end in LeaveBalanceFragment, and GraphQL merges equal selections, so its fields
 * come once in the result. The array names just the fragments spread directly;
 * LeaveBalanceFragment comes along through them. Both must stand above this one, as the array is
 * read while the module loads.
 */
export const dashboardListVacationInVacationHomeFragment = graphql(
  `
    fragment DashboardListVacationInVacationHomeFragment on UserVacation @_unmask {
      ...RestVacationListItemInVacationHomeFragment
      ...RestStayOutListItemInVacationHomeFragment
    }
  `,
  [restVacationListItemInVacationHomeFragment, restStayOutListItemInVacationHomeFragment],
);

// The figures of the whole service

export const totalVacationAmountListItemFragment = graphql(
  `
    fragment TotalVacationAmountListItemFragment on UserVacation @_unmask {
      ...LeaveBalanceFragment
    }
  `,
  [leaveBalanceFragment],
);

/**
 * The id here is also in the nested balance fields and is merged with them, so it costs nothing
 * extra in the answer.
 */
export const totalMilitaryLifeListFragment = graphql(
  `
    fragment TotalMilitaryLifeListFragment on UserVacation @_unmask {
      id
      ...TotalVacationAmountListItemFragment
    }
  `,
  [totalVacationAmountListItemFragment],
);

/**
 * Gives what days left can be worked out from: a total of 10 with usages of 3 and 2 leaves 5, and
 * expiryDate tells whether they still count.
 */
export const restVacationAmountListItemFragment = graphql(
  `
    fragment RestVacationAmountListItemFragment on UserVacation @_unmask {
      ...LeaveBalanceFragment
    }
  `,
  [leaveBalanceFragment],
);

/**
 * Reaches the balance fields by two steps, so a change to LeaveBalanceFragment shows up here
 * without an edit.
 */
export const restMilitaryLifeListFragment = graphql(
  `
    fragment RestMilitaryLifeListFragment on UserVacation @_unmask {
      id
      ...RestVacationAmountListItemFragment
    }
  `,
  [restVacationAmountListItemFragment],
);

// The form of a leave

export const editVacationFormFragment = graphql(`
  fragment EditVacationFormFragment on UserVacation @_unmask {
    id
    name
    type
    totalAmount
    receivedDate
    expiryDate
  }
`);

/**
 * Takes amount beside totalAmount, but no usages, so single draws cannot be summed from this
 * selection.
 */
export const usedHistoryFragment = graphql(`
  fragment UsedHistoryFragment on UserVacation @_unmask {
    id
    amount
    totalAmount
  }
`);

/**
 * The usages here carry the ids of the leave and of the trip but no amount: they tell which trips
 * are tied to the leave, not how many days each one takes.
 */
export const vacationUpdateAndDeleteButtonFragment = graphql(`
  fragment VacationUpdateAndDeleteButtonFragment on UserVacation @_unmask {
    id
    totalAmount
    amount
    userVacationUsages {
      id
      userVacationId
      userScheduleId
    }
  }
`);

// Leaves from which a trip can draw

export const availableVacationListFragment = graphql(`
  fragment AvailableVacationListFragment on UserVacation @_unmask {
    id
    expiryDate
    amount
    isDeleted
  }
`);

/**
 * VacationAddFieldInEditFragment spreads this under each usage of a trip, so a field added here is
 * also fetched for every leave that an edited trip draws on.
 */
export const vacationAddFieldListItemFragment = graphql(`
  fragment VacationAddFieldListItemFragment on UserVacation @_unmask {
    id
    name
    amount
    expiryDate
    isDeleted
  }
`);

// Leave management

export const totalVacationListItemInVacationManagementFragment = graphql(
  `
    fragment TotalVacationListItemInVacationManagementFragment on UserVacation @_unmask {
      ...LeaveBalanceFragment
    }
  `,
  [leaveBalanceFragment],
);

/**
 * The type in the balance fields is what lets a reader tell vacation days from other kinds of
 * leave; the selection itself does not filter.
 */
export const restVacationListItemInVacationManagementFragment = graphql(
  `
    fragment RestVacationListItemInVacationManagementFragment on UserVacation @_unmask {
      ...LeaveBalanceFragment
    }
  `,
  [leaveBalanceFragment],
);

/**
 * Selects the same as the vacation item above; which leaves count as stay-outs has to be decided
 * from type by the reader.
 */
export const restStayOutListItemInVacationManagementFragment = graphql(
  `
    fragment RestStayOutListItemInVacationManagementFragment on UserVacation @_unmask {
      ...LeaveBalanceFragment
    }
  `,
  [leaveBalanceFragment],
);

/**
 * Asks for no more than an order by expiry or amount needs; name and type have to come from the
 * fragments beside it.
 */
export const restVacationSortFragment = graphql(`
  fragment RestVacationSortFragment on UserVacation @_unmask {
    id
    expiryDate
    amount
  }
`);

/**
 * The amount inside userVacationUsages belongs to a single draw, not to the leave. The leave's own
 * amount is not selected here.
 */
export const restListChildItemFragment = graphql(`
  fragment RestListChildItemFragment on UserVacation @_unmask {
    id
    expiryDate
    name
    totalAmount
    userVacationUsages {
      id
      amount
    }
  }
`);

/**
 * Adds the leave's own amount to the child's total and usages, so both levels of amount are in the
 * result.
 */
export const restListItemWithRestChildFragment = graphql(
  `
    fragment RestListItemWithRestChildFragment on UserVacation @_unmask {
      id
      amount
      expiryDate
      ...RestListChildItemFragment
    }
  `,
  [restListChildItemFragment],
);

/**
 * None of the three spreads selects isDeleted, so it has to be asked for here for deleted leaves
 * to be told apart. The edit form's fields come along with each leave, among them receivedDate,
 * which no other spread brings.
 */
export const vacationManagementTabRestListFragment = graphql(
  `
    fragment VacationManagementTabRestListFragment on UserVacation @_unmask {
      id
      type
      isDeleted
      ...RestVacationSortFragment
      ...RestListItemWithRestChildFragment
      ...EditVacationFormFragment
    }
  `,
  [restVacationSortFragment, restListItemWithRestChildFragment, editVacationFormFragment],
);
