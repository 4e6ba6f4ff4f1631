/*
 * Checks three persisted stores, those of unfinished letters, last visits and last sent letters,
 * against the text that lies in AsyncStorage as well as the state in memory. A test acts through a
 * store's own actions, then reads the raw entry back and compares the whole of it, so a stray key
 * fails too. Most wait for hydration before the first write; the one about visits writes during a
 * read on purpose.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { resetAllStores } from '@/frame/storage/create';
import { whenHydrated } from '@/frame/storage/persisted';

import { useLastSentLetterStore } from './last-sent-letter';
import { useLastVisitedMailboxStore } from './last-visited-mailbox';
import type { EditModeFormValues } from './letter';
import { findTemporaryLetter, useTemporaryLetterStore } from './temporary-letter';

/**
 * The content alone tells these letters apart; the other fields are there to show that they
 * survive storage unchanged, the padded name included.
 */
const letter = (content: string): EditModeFormValues => ({
  to: ' 민준 ',
  from: '',
  content,
  frontLetterPaperId: 1,
  backLetterPaper: { type: 'custom', uri: 'file:///photo.jpg' },
});
/**
 * A key that holds nothing gives null here, so the comparison fails with a readable difference and
 * JSON.parse does not throw.
 */
const stored = async (key: string) => JSON.parse((await AsyncStorage.getItem(key)) ?? 'null') as unknown;
/**
 * The shape in which zustand's persist writes a store; 0 is its default version.
 */
const envelope = (state: object) => ({ state, version: 0 });

test('unfinished letters of several mailboxes are kept and found again', async () => {
  await whenHydrated(useTemporaryLetterStore);
  const { update, reset } = useTemporaryLetterStore.getState().actions;
  update('a', '7', letter('하나'));
  update('b', '7', letter('둘'));
  update('c', '7', letter('셋'));
  reset('c', '7');
  const kept = (content: string) => ({ ...letter(content), userId: '7' });
  // The store holds a Map, but storage holds a plain object with the addresses as keys.
  const state = { temporaryLetter: { a: kept('하나'), b: kept('둘') } };
  expect(await stored('letter:temporaryLetter')).toEqual(envelope(state));

  // Reads the same entry once more, which proves the way back from object to Map.
  await useTemporaryLetterStore.persist.rehydrate();
  expect(useTemporaryLetterStore.getState().temporaryLetter).toEqual(
    new Map(Object.entries(state.temporaryLetter)),
  );
});

test('an unfinished letter belongs to who wrote it', async () => {
  await whenHydrated(useTemporaryLetterStore);
  const { update, reset } = useTemporaryLetterStore.getState().actions;
  const found = () => ['7', '8'].map((userId) => findTemporaryLetter('a', userId)?.content);
  // Kept before the writer was.
  useTemporaryLetterStore.setState({ temporaryLetter: new Map([['a', letter('전부터')]]) });
  // A letter without a writer counts as the asking user's own, so both find it.
  expect(found()).toEqual(['전부터', '전부터']);
  // User 7 takes over the place 'a' and is noted there, so 8 is sent on to 'a/8', where nothing
  // lies yet.
  update('a', '7', letter('하나'));
  expect(found()).toEqual(['하나', undefined]);
  update('a', '8', letter('둘'));
  expect(found()).toEqual(['하나', '둘']);
  // Frees 'a' alone; the letter of 8 lies at 'a/8' and stays.
  reset('a', '7');
  expect(found()).toEqual([undefined, '둘']);
  // Though 'a' is free now, this must go to 'a/8' again. A second copy at 'a' would outlive the
  // reset or hide behind the old one.
  update('a', '8', letter('셋'));
  reset('a', '8');
  expect(found()).toEqual([undefined, undefined]);
});

test('a visit before the kept ones are read loses none of them', async () => {
  const before = { 7: { a: '2025-01-01T00:00:00.000Z' }, 8: { b: '2025-01-02T00:00:00.000Z' } };
  await AsyncStorage.setItem(
    'letter:lastVisitedMailbox',
    JSON.stringify(envelope({ lastVisitedMailbox: before })),
  );
  // Not awaited yet, so that the visit below happens while the read is still under way.
  const reading = useLastVisitedMailboxStore.persist.rehydrate();
  useLastVisitedMailboxStore.getState().actions.updateLastVisitedMailbox('7', 'c');
  await reading;
  const time = expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/) as string;
  // The new visit joins the kept one of user 7, and user 8 is untouched.
  const after = { ...before, 7: { ...before[7], c: time } };
  expect(await stored('letter:lastVisitedMailbox')).toEqual(envelope({ lastVisitedMailbox: after }));
});

test('each user has one time for each mailbox; a reset empties everything', async () => {
  await whenHydrated(useLastSentLetterStore);
  const { updateLastSentLetter } = useLastSentLetterStore.getState().actions;
  updateLastSentLetter('7', 'a', 'first');
  updateLastSentLetter('7', 'b', 'other');
  updateLastSentLetter('8', 'a', 'theirs');
  updateLastSentLetter('7', 'a', 'second');
  const lastSentLetter = { 7: { a: 'second', b: 'other' }, 8: { a: 'theirs' } };
  expect(await stored('letter:lastSentLetter')).toEqual(envelope({ lastSentLetter }));

  resetAllStores();
  // Had the reset left anything behind, this write would store it again beside the new time.
  updateLastSentLetter('8', 'c', 'new');
  expect(await stored('letter:lastSentLetter')).toEqual(envelope({ lastSentLetter: { 8: { c: 'new' } } }));
  expect(useTemporaryLetterStore.getState().temporaryLetter.size).toBe(0);
});
