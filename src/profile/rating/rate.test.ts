import { isReviewAvailable, requestReview } from '../../platform/rating';
import { sendRating } from '../api';
import { rateAfterPause } from './rate';

jest.mock('../api', () => ({ sendRating: jest.fn(async () => ({ success: true })) }));
jest.mock('../../platform/rating', () => ({ isReviewAvailable: jest.fn(), requestReview: jest.fn() }));

test.each([
  ['the last of several quick presses counts', [5, 2, 4], true, [4], 0],
  ['five stars open the rating of the store', [5], true, [5], 1],
  ['five stars open nothing if the store is not available', [5], false, [5], 0],
])('%s', async (_, presses, isAvailable, sent, reviews) => {
  jest.useFakeTimers();
  jest.mocked(sendRating).mockClear();
  jest.mocked(requestReview).mockClear();
  jest.mocked(isReviewAvailable).mockResolvedValue(isAvailable);
  const close = jest.fn();
  presses.forEach((stars) => rateAfterPause(stars, close));
  await jest.advanceTimersByTimeAsync(250);
  expect(jest.mocked(sendRating).mock.calls).toEqual(sent.map((stars) => [stars]));
  expect(requestReview).toHaveBeenCalledTimes(reviews);
  expect(close).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
