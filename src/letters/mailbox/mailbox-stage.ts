/** How full the mailbox looks. */
export type Stage = 0 | 1 | 2 | 3;

/** The stage that so many arrived letters make. */
export function stageOf(arrivedLetters: number | null | undefined): Stage {
  const letters = arrivedLetters ?? 0;
  if (letters >= 30) return 3;
  if (letters >= 10) return 2;
  return letters >= 5 ? 1 : 0;
}
