/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { seedData } from './seeds';
import { openStore } from './store';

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

  mkdirSync(`${file}.new`);
  const results = await Promise.allSettled([add(1), add(2)]);
  expect(results.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  rmdirSync(`${file}.new`);

  await add(2);
  expect(store.data.blocks.slice(seeded)).toEqual([{ userId: 2, blockedUserId: 9 }]);
  expect((await openStore(file, seedData)).data.blocks).toEqual(store.data.blocks);
});
