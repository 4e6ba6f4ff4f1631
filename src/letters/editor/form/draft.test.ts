/*
 * Checks when a draft reaches the store of temporary letters and when it leaves it again. Each
 * test makes its own draft for the same letter and user, drives it with fake time, and reads the
 * kept content back through the store. The store is shared, so it is emptied before each test.
 */
import { whenHydrated } from '@/frame/storage/persisted';

import type { EditModeFormValues } from '../../records/letter';
import { findTemporaryLetter, useTemporaryLetterStore } from '../../records/temporary-letter';

import { createDraft } from './draft';

const letter = (content: string): EditModeFormValues => ({
  to: '',
  from: '',
  content,
  frontLetterPaperId: 1,
  backLetterPaper: { type: 'preset', id: 1 },
});
const kept = () => findTemporaryLetter('a', '7')?.content;

// The store must be ready before a test writes to it or reads from it.
beforeAll(() => whenHydrated(useTemporaryLetterStore));
beforeEach(() => {
  useTemporaryLetterStore.getState().actions.reset('a', '7');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a letter is kept a second after the last key, or when its screen goes', () => {
  const draft = createDraft('a', '7');
  draft.change(letter('ㅎ'), true);
  jest.advanceTimersByTime(999);
  draft.change(letter('한'), true);
  // 1998 ms have passed since the first key but 999 since the second: each change starts the pause
  // again.
  jest.advanceTimersByTime(999);
  expect(kept()).toBeUndefined();
  jest.advanceTimersByTime(1);
  expect(kept()).toBe('한');

  draft.change(letter('한글'), true);
  draft.keepUnsaved();
  expect(kept()).toBe('한글');
});

test('a letter that is as it was at first is not kept, and leaves an earlier one alone', () => {
  const draft = createDraft('a', '7');
  draft.keep(letter('어제'));
  draft.change(letter('오'), true);
  // Back to the first state, so the pending '오' is dropped and not written over '어제'.
  draft.change(letter(''), false);
  jest.runAllTimers();
  draft.keepUnsaved();
  expect(kept()).toBe('어제');
});

test.each([
  ['nothing more was written', undefined, undefined],
  ['more was written meanwhile', '편지 둘', '편지 둘'],
])('after sending, when %s', (_, written, left) => {
  const draft = createDraft('a', '7');
  draft.change(letter('편지'), true);
  const sent = draft.keep(letter('편지'));
  // Still pending when forget runs, which keeps it first; the store then differs from what was
  // sent and stays.
  if (written !== undefined) draft.change(letter(written), true);
  draft.forget(sent);
  jest.runAllTimers();
  expect(kept()).toBe(left);
});
