let last = 0;

/** An id for a reply that the server hasn't taken yet. Several can be under way at once. */
export const createTemporaryId = () => --last;

/** Nothing can be done to such a reply: the server doesn't know it by this id. */
export const isUnderWay = (id: number) => id < 0;
