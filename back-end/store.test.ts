/** @jest-environment node */
import { mkdirSync, mkdtempSync, readFileSync, rmdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { seedData } from './seeds';
import { openStore } from './store';

/**
 * The tests share this file and run in order, so a later one opens what an earlier one has saved.
 */
const folder = mkdtempSync(join(tmpdir(), 'store-'));
const file = join(folder, 'data.json');
afterAll(() => rmSync(folder, { recursive: true }));

it('undoes changes that could not be written, so that they can be sent again', async () => {
  const store = await openStore(file, seedData);
  await store.save();
  const seeded = store.data.blocks.length;
  const add = (userId: number) => {
    store.data.blocks.push({ userId, blockedUserId: 9 });
    return store.save();
  };

  // The store writes to this path before renaming, so a folder in its place makes every write
  // fail.
  mkdirSync(`${file}.new`);
  // Both changes are made before the first write fails. The second text therefore holds both of
  // them, and its save has to fail too.
  const results = await Promise.allSettled([add(1), add(2)]);
  expect(results.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  rmdirSync(`${file}.new`);

  await add(2);
  // User 1's block must not come back with the repeated change.
  expect(store.data.blocks.slice(seeded)).toEqual([{ userId: 2, blockedUserId: 9 }]);
  expect((await openStore(file, seedData)).data.blocks).toEqual(store.data.blocks);
});

it('undoes a change that has outgrown the file, and no other', async () => {
  const store = await openStore(file, seedData);
  const seeded = store.data.menuKeywords.length;
  const add = (keyword: string) => {
    store.data.menuKeywords.push({ id: 0, userId: 0, keyword });
    return store.save();
  };
  // The long keyword alone reaches the limit, so its text is too long. The undo goes back to the
  // last accepted text, which already holds the first keyword even if it isn't on the disk yet.
  const results = await Promise.allSettled([add('김치'), add('a'.repeat(50_000_000)), add('두부')]);
  expect(results.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
  const kept = (await openStore(file, seedData)).data.menuKeywords.slice(seeded);
  expect(kept.map(({ keyword }) => keyword)).toEqual(['김치', '두부']);
});

it.each<[string, (layout: string) => unknown]>([
  ['null', () => null],
  ['no tables', (layout) => ({ layout, data: {} })],
  ['no data', (layout) => ({ layout })],
])('refuses a file that holds %s in plain words', async (_, contentOf) => {
  const damaged = join(folder, 'damaged.json');
  await (await openStore(file, seedData)).save();
  // The damaged files need the current layout. With another one the store would set the file aside
  // and start afresh instead of refusing it.
  const { layout } = JSON.parse(readFileSync(file, 'utf8')) as { layout: string };
  writeFileSync(damaged, JSON.stringify(contentOf(layout)));
  await expect(openStore(damaged, seedData)).rejects.toThrow(/can't be read\. Delete it/);
});
