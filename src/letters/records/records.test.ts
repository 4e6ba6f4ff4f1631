import AsyncStorage from '@react-native-async-storage/async-storage';

import { resetAllStores } from '@/frame/storage/create';
import { whenHydrated } from '@/frame/storage/persisted';

import { useLastSentLetterStore } from './last-sent-letter';
import { useLastVisitedMailboxStore } from './last-visited-mailbox';
import type { EditModeFormValues } from './letter';
import { useTemporaryLetterStore } from './temporary-letter';

const letter = (content: string): EditModeFormValues => ({
  to: ' 민준 ',
  from: '',
  content,
  frontLetterPaperId: 1,
  backLetterPaper: { type: 'custom', uri: 'file:///photo.jpg' },
});
const stored = async (key: string) => JSON.parse((await AsyncStorage.getItem(key)) ?? 'null') as unknown;
const envelope = (state: object) => ({ state, version: 0 });

test('unfinished letters of several mailboxes are kept and found again', async () => {
  await whenHydrated(useTemporaryLetterStore);
  const { update, reset } = useTemporaryLetterStore.getState().actions;
  update('a', letter('하나'));
  update('b', letter('둘'));
  update('c', letter('셋'));
  reset('c');
  const state = { temporaryLetter: { a: letter('하나'), b: letter('둘') } };
  expect(await stored('letter:temporaryLetter')).toEqual(envelope(state));

  await useTemporaryLetterStore.persist.rehydrate();
  expect(useTemporaryLetterStore.getState().temporaryLetter).toEqual(
    new Map(Object.entries(state.temporaryLetter)),
  );
});

test('a visit before the kept ones are read loses none of them', async () => {
  const before = { 7: { a: '2025-01-01T00:00:00.000Z' }, 8: { b: '2025-01-02T00:00:00.000Z' } };
  await AsyncStorage.setItem(
    'letter:lastVisitedMailbox',
    JSON.stringify(envelope({ lastVisitedMailbox: before })),
  );
  const reading = useLastVisitedMailboxStore.persist.rehydrate();
  useLastVisitedMailboxStore.getState().actions.updateLastVisitedMailbox('7', 'c');
  await reading;
  const time = expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/) as string;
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
  updateLastSentLetter('8', 'c', 'new');
  expect(await stored('letter:lastSentLetter')).toEqual(envelope({ lastSentLetter: { 8: { c: 'new' } } }));
  expect(useTemporaryLetterStore.getState().temporaryLetter.size).toBe(0);
});
