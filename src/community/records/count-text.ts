/** A number of likes, replies or views; before the first one, what it would count. */
export const countText = (count: number, whenNone: string) => (count > 0 ? count.toLocaleString() : whenNone);
