import AsyncStorage from '@react-native-async-storage/async-storage';
import type { z } from 'zod';

import { reportMessage } from '@/device/crash-reports';

import { compressData } from './compress-data';

function parseList(text: string | null): unknown[] {
  try {
    const value: unknown = JSON.parse(text ?? '');
    return Array.isArray(value) ? value : [];
  } catch {
    return [];
  }
}

/** Reads a stored list. Records that can't be converted are left out; the others go on. */
export async function readFormerRecords<Entry>(key: string, convert: (record: unknown) => Entry) {
  const originalData = await AsyncStorage.getItem(key);
  const records = parseList(originalData);
  const entries = records.flatMap((record) => {
    try {
      return [convert(record)];
    } catch {
      return [];
    }
  });
  return { records, entries, originalData };
}

/** The former app checked no number, and the back-end can't answer one beyond these bounds. */
export const limitToInt = (value: number) => Math.max(-(2 ** 31), Math.min(value, 2 ** 31 - 1));

/** Answers a record of the expected form. Any other is reported under the converter's name and refused. */
export function checkFormerRecord<Schema extends z.ZodType>(
  schema: Schema,
  record: unknown,
  converter: string,
): z.infer<Schema> {
  const { data, error } = schema.safeParse(record);
  if (!error) return data;
  reportMessage(converter, { value: compressData(JSON.stringify(record)) });
  throw error;
}
