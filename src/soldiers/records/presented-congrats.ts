/** Soldiers, by id, whose congratulations were shown since the app started. */
export const presentedCongratsMap = new Map<number, true>();
