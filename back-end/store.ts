import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

import type { AccountData } from './accounts/records';
import type { BenefitData } from './benefits/records';
import type { CheerData } from './cheer/records';
import type { CommunityData } from './community/records';
import type { DeliveryData } from './delivery/records';
import type { LeaveData } from './leave/records';
import type { LetterData } from './letters/records';
import type { MealData } from './meals/records';
import type { MigrationData } from './migration/records';
import type { NoticeData } from './notices';
import type { RepeatData } from './repeats';
import type { SettingData } from './settings';
import type { SoldierData } from './soldiers/records';
import type { ThemeData } from './themes/records';
import type { UploadData } from './uploads';

/** All tables. Each feature describes its own. */
export interface Data
  extends
    AccountData,
    BenefitData,
    CheerData,
    CommunityData,
    DeliveryData,
    LeaveData,
    LetterData,
    MealData,
    MigrationData,
    NoticeData,
    RepeatData,
    SettingData,
    SoldierData,
    ThemeData,
    UploadData {}

export interface Store {
  data: Data;
  /** Resolves when everything that has changed so far is on the disk. What can't be written is undone. */
  save(): Promise<void>;
  reset(): void;
}

/** The data file's content. */
interface Kept {
  layout: string;
  data: Data;
}

/** Everything is written anew with each change, and everybody waits for it. */
const MAX_LENGTH = 50_000_000;

export async function openStore(file: string, makeData: () => Data): Promise<Store> {
  const fresh = makeData();
  const layout = layoutOf(fresh);
  const textOf = (data: Data) => {
    const text = JSON.stringify({ layout, data });
    if (text.length > MAX_LENGTH) throw new Error(`The data file has up to ${MAX_LENGTH} characters.`);
    return text;
  };
  const dataOf = (text: string) => (JSON.parse(text) as Kept).data;

  const store: Store = {
    data: (await read(file, layout, fresh)) ?? fresh,
    async save() {
      let text: string;
      try {
        text = textOf(store.data);
      } catch (error) {
        // Every request saves, so this undoes only what the last one changed, and what one still under way has, which
        // fails then too.
        store.data = dataOf(lastText || writtenText);
        throw error;
      }
      if (text !== lastText) {
        lastText = text;
        writing = writing.then(() => write(text));
      }
      return writing;
    },
    reset() {
      store.data = makeData();
    },
  };
  let writtenText = textOf(store.data);
  let lastText = '';
  let writing = Promise.resolve();

  async function write(text: string) {
    try {
      await mkdir(dirname(file), { recursive: true });
      // A crash while writing must not damage the file in use.
      await writeFile(`${file}.new`, text, { mode: 0o600 });
      await rename(`${file}.new`, file);
      writtenText = text;
    } catch (error) {
      // Whoever is told of the failure tries again, and must not find the change made already. Saves that
      // wait behind this one hold the same change and fail with it.
      store.data = dataOf(writtenText);
      lastText = writtenText;
      writing = Promise.resolve();
      throw error;
    }
  }

  return store;
}

/** What the tables and their records look like, so that data of another version is noticed. */
function layoutOf(data: Data): string {
  const tables = Object.entries(data).map(([name, rows]) => [
    name,
    Array.isArray(rows) ? Object.keys(rows[0] ?? {}) : [],
  ]);
  return JSON.stringify(tables);
}

function hasTablesOf(fresh: Data, data: Partial<Data> | null | undefined): data is Data {
  return Object.entries(fresh).every(([name, table]) => {
    const kept: unknown = data?.[name as keyof Data];
    return typeof kept === typeof table && Array.isArray(kept) === Array.isArray(table);
  });
}

async function read(file: string, layout: string, fresh: Data): Promise<Data | null> {
  let text: string;
  try {
    text = await readFile(file, 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return null;
    throw error;
  }
  const damaged = new Error(`The data file ${file} can't be read. Delete it to start with fresh data.`);
  let kept: Partial<Kept> | null;
  try {
    kept = JSON.parse(text) as Partial<Kept> | null;
  } catch {
    throw damaged;
  }
  if (kept === null || typeof kept !== 'object') throw damaged;
  if (kept.layout === layout) {
    if (!hasTablesOf(fresh, kept.data)) throw damaged;
    return kept.data;
  }
  await rename(file, `${file}.old`);
  console.warn(`The data of another version is now in ${file}.old, and fresh data is used.`);
  return null;
}

export function nextId(records: { id: number }[]): number {
  return records.reduce((highest, { id }) => Math.max(highest, id), 0) + 1;
}
