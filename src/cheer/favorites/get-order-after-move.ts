/**
 * The place, counted from 1, that a celebrity gets behind another one, or first. Counted among all that the server
 * knows: those whose removal can still be undone are only hidden.
 */
export function getOrderAfterMove(ids: readonly number[], id: number, previousId: number | undefined) {
  const others = ids.filter((other) => other !== id);
  return previousId === undefined ? 1 : others.indexOf(previousId) + 2;
}
