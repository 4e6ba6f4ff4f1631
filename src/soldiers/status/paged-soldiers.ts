interface Listed {
  isDeleted: boolean;
  userSoldier: { order: number | null } | null;
}

/** The soldiers that have a page, in the user's own order. */
export function getPagedSoldiers<T extends Listed>(soldiers: readonly T[] | null | undefined): T[] {
  const orderOf = (soldier: T) => soldier.userSoldier?.order ?? null;
  return (soldiers ?? [])
    .filter((soldier) => !soldier.isDeleted && orderOf(soldier) !== null)
    .sort((one, other) => Number(orderOf(one)) - Number(orderOf(other)));
}
