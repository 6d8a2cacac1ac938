import { isAvailableAsync, requestReview as requestStoreReview } from 'expo-store-review';

export const isReviewAvailable = (): Promise<boolean> => isAvailableAsync();

/** Ends when the store's prompt is done; the store does not tell what the player said. */
export const requestReview = (): Promise<void> => requestStoreReview();
