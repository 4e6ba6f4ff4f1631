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
  const add = (key: string) => {
    store.data.remoteConfig.push({ key, value: 'x' });
    return store.save();
  };

  mkdirSync(`${file}.new`);
  const results = await Promise.allSettled([add('a'), add('b')]);
  expect(results.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  rmdirSync(`${file}.new`);

  await add('b');
  expect(store.data.remoteConfig).toEqual([{ key: 'b', value: 'x' }]);
  expect((await openStore(file, seedData)).data.remoteConfig).toEqual(store.data.remoteConfig);
});
