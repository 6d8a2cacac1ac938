import { isAvailableAsync, requestReview as requestStoreReview } from 'expo-store-review';

export const isReviewAvailable = (): Promise<boolean> => isAvailableAsync();

/** Resolves when the store's prompt is closed; the store does not tell the rating. */
export const requestReview = (): Promise<void> => requestStoreReview();
