import AsyncStorage from '@react-native-async-storage/async-storage';
import { differenceInSeconds } from 'date-fns';
import { useEffect } from 'react';

import { watchForeground } from '@/device/foreground';

import { ASYNC_STORAGE_KEYS } from '../storage/async-storage-keys';

const keys = ASYNC_STORAGE_KEYS.review;

export const LAST_OPENED_DATES_LIMIT = 3;
export const LAST_OPENED_DATES_DIFF_SECOND_LIMIT = 300;

/** Throws for anything but a date that the app itself wrote. */
function readDate(value: unknown) {
  const date = new Date(value as string);
  if (date.toISOString() !== value) throw new Error('No date of ours');
  return date;
}

async function read<Value>(key: string, parse: (value: unknown) => Value, absent: Value): Promise<Value> {
  const text = await AsyncStorage.getItem(key);
  try {
    return parse(JSON.parse(text ?? ''));
  } catch {
    return absent;
  }
}

const write = (key: string, value: Date | Date[]) => AsyncStorage.setItem(key, JSON.stringify(value));

export const getFirstOpenedDateStorageData = () => read<Date | null>(keys.firstOpenedDate, readDate, null);
export const getLastOpenedDatesStorageData = () =>
  read(keys.lastOpenedDates, (dates) => (dates as unknown[]).map(readDate), []);
export const getLastStoreReviewRequestDateStorageData = () =>
  read<Date | null>(keys.lastStoreReviewRequestDate, readDate, null);

export const storeReviewRequestDate = () => write(keys.lastStoreReviewRequestDate, new Date());

async function recordFirstOpening() {
  if (!(await getFirstOpenedDateStorageData())) await write(keys.firstOpenedDate, new Date());
}

async function recordOpening() {
  const now = new Date();
  const dates = await getLastOpenedDatesStorageData();
  const last = dates.at(-1);
  const counts = !last || differenceInSeconds(now, last) > LAST_OPENED_DATES_DIFF_SECOND_LIMIT;
  await write(keys.lastOpenedDates, counts ? [...dates, now].slice(-LAST_OPENED_DATES_LIMIT) : dates);
}

// Without a date there is no review prompt; nothing else depends on them.
const ignore = () => undefined;

export function useUpdateStoreReviewFirstOpenedDate() {
  useEffect(() => void recordFirstOpening().catch(ignore), []);
}

/** Records an opening now and at every return to the app. */
export function useUpdateStoreReviewLastOpenedDates() {
  useEffect(() => {
    const record = () => void recordOpening().catch(ignore);
    record();
    return watchForeground({ onReturn: record });
  }, []);
}
