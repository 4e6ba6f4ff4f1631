/** On the phone every choice is a stop of its own. */
export const arrowKeys = (_isStop: boolean): object => ({});

/** On the phone a screen reader's own actions move a row. */
export const orderKeys = (_move: (step: number) => void): object => ({});
