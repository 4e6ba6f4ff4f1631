/*
 * Checks both sides of each threshold, and null as zero.
 */
import { stageOf } from './mailbox-stage';

test.each([
  [null, 0],
  [4, 0],
  [5, 1],
  [9, 1],
  [10, 2],
  [29, 2],
  [30, 3],
])('%s arrived letters make stage %i', (letters, stage) => expect(stageOf(letters)).toBe(stage));
