import { AppAnalyticsEvents, catchHandler, dispatch, logEvent, isOutcomeUnknown, setSocialCohort } from '../../core';
import { getDeviceId } from '../../platform/device';
import { getItem, setItem } from '../../platform/storage';
import { reportFirstLaunch } from '../api';

const REPORTED = 'firstAppLaunch';
const COHORT = 'socialCohort';

/** Restores the cohort that decides which sign-ins are offered; a log-out removes it from the store. */
export const restoreSocialCohort = async () => {
  const cohort = Number(await getItem(COHORT));
  if (cohort) dispatch(setSocialCohort(cohort));
};

/** Reports a new installation to the server. Its answer decides whether guests may sign in. */
export const reportInstallation = async () => {
  if (await getItem(REPORTED)) return;
  const deviceUniqueId = await getDeviceId();
  try {
    const answer = await reportFirstLaunch(deviceUniqueId);
    if (!answer.success) return;
    if (answer.logEvent) logEvent(AppAnalyticsEvents.FIRST_OPEN);
    if (answer.socialCohort) {
      dispatch(setSocialCohort(answer.socialCohort));
      await setItem(COHORT, String(answer.socialCohort));
    }
    await setItem(REPORTED, 'true');
  } catch (error) {
    if (isOutcomeUnknown(error)) throw error;
    catchHandler(error, 'app-first-launch', { deviceUniqueId });
  }
};
