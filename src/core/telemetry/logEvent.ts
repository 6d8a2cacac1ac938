import { logAnalyticsEvent } from '../../platform/analytics';
import { logAttributionEvent } from '../../platform/attribution';
import { logFacebookEvent } from '../../platform/facebook';
import { consentAnswer } from './consent';
import { AppAnalyticsEvents } from './events';

/** Firebase logs these by itself. */
const AUTOMATIC: readonly string[] = [AppAnalyticsEvents.SESSION_START, AppAnalyticsEvents.FIRST_OPEN];

const ignore = () => undefined;

const send = async (name: string, params: Record<string, unknown>) => {
  await consentAnswer();
  logFacebookEvent(name).catch(ignore);
  if (!AUTOMATIC.includes(name)) logAnalyticsEvent(name).catch(ignore);
  logAttributionEvent(name, params).catch(ignore);
};

/** Never blocks or fails the game. */
export const logEvent = (name: string, params: Record<string, unknown> = {}) => void send(name, params);
