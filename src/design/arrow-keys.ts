/** On the phone every choice is a stop of its own. */
export const arrowKeys = (_isStop: boolean): object => ({});
