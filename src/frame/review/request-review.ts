import { differenceInDays, isToday } from 'date-fns';

import { isStoreReviewAvailable, requestStoreReview } from '@/device/store-review';

import { type EventName, LogEvent, logEvent } from '../analytics/log-event';

import {
  getFirstOpenedDateStorageData,
  getLastOpenedDatesStorageData,
  getLastStoreReviewRequestDateStorageData,
  LAST_OPENED_DATES_LIMIT,
  storeReviewRequestDate,
} from './opened-dates';

const DAYS_AFTER_FIRST_OPENING = 1;
const DAYS_BETWEEN_REQUESTS = 7;

/** What every request for a store review needs, whoever asks. */
export async function validateCommonStoreReviewRequestable() {
  const now = new Date();
  const firstOpened = await getFirstOpenedDateStorageData();
  const lastRequest = await getLastStoreReviewRequestDateStorageData();
  return (
    firstOpened !== null &&
    differenceInDays(now, firstOpened) >= DAYS_AFTER_FIRST_OPENING &&
    (lastRequest === null || differenceInDays(now, lastRequest) >= DAYS_BETWEEN_REQUESTS) &&
    (await isStoreReviewAvailable())
  );
}

async function requestAfter(delayMs: number, event: EventName) {
  await new Promise((resolve) => setTimeout(resolve, delayMs));
  await requestStoreReview();
  await storeReviewRequestDate();
  await logEvent(event);
}

/** Asks those for a review who have opened the app often today. Never fails. */
export async function requestReviewOnTabPress() {
  try {
    if (!(await validateCommonStoreReviewRequestable())) return;
    const openings = await getLastOpenedDatesStorageData();
    if (openings.length !== LAST_OPENED_DATES_LIMIT || !openings.every((date) => isToday(date))) return;
    await requestAfter(4000, LogEvent.showStoreReview.tab);
  } catch {
    // The next press asks again.
  }
}

/** Asks those for a review who have just shared their calculator's picture. Never fails. */
export async function requestReviewOnSoldierShare() {
  try {
    if (await validateCommonStoreReviewRequestable())
      await requestAfter(2000, LogEvent.showStoreReview.share);
  } catch {
    // The next share asks again.
  }
}
