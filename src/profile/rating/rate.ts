import { logAnalyticsEvent } from '../../platform/analytics';
import { isReviewAvailable, requestReview } from '../../platform/rating';
import { sendRating } from '../api';

/** Milliseconds to wait, since only the last of several presses counts. */
const SENDING_DELAY = 250;
const BEST = 5;

const ignore = () => undefined;

const rate = async (stars: number, close: () => void) => {
  sendRating(stars).catch(ignore);
  logAnalyticsEvent(`app_rating_${stars}`).catch(ignore);
  try {
    if (stars === BEST && (await isReviewAvailable())) await requestReview();
  } finally {
    close();
  }
};

let pending: ReturnType<typeof setTimeout> | undefined;

/** Sends the rating even if the modal has been closed meanwhile. */
export const rateAfterPause = (stars: number, close: () => void) => {
  clearTimeout(pending);
  pending = setTimeout(() => void rate(stars, close).catch(ignore), SENDING_DELAY);
};
