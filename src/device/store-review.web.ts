/*
 * Reports the review prompt as available and counts each request in `standIns` instead of showing
 * anything.
 */
import { standIns } from './browser-stand-ins';
import type * as phone from './store-review';

export const isStoreReviewAvailable: typeof phone.isStoreReviewAvailable = async () => true;

export const requestStoreReview: typeof phone.requestStoreReview = async () => {
  standIns.reviewRequests += 1;
};
