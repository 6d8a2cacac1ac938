import { answerOf, recordCall } from './standIn';

export const isReviewAvailable = async () => answerOf('rating') !== 'unavailable';
export const requestReview = async () => recordCall('rating', 'requestReview');
