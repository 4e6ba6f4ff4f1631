import * as StoreReview from 'expo-store-review';

export const isStoreReviewAvailable = () => StoreReview.isAvailableAsync();

/** Asks the platform for its review prompt. Whether it shows one, nobody learns. */
export const requestStoreReview = () => StoreReview.requestReview();
