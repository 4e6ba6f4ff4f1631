/** The back-end refuses any further soldier. */
export const MAX_SOLDIERS_PER_USER = 12;
