import { AppAnalyticsEvents, catchHandler, dispatch, logEvent, isOutcomeUnknown, setSocialCohort } from '../../core';
import { getDeviceId } from '../../platform/device';
import { getItem, setItem } from '../../platform/storage';
import { reportFirstLaunch } from '../api';

const REPORTED = 'firstAppLaunch';
const COHORT = 'socialCohort';

/** Shows again which sign-ins this device is offered; a log-out forgets it. */
export const restoreSocialCohort = async () => {
  const cohort = Number(await getItem(COHORT));
  if (cohort) dispatch(setSocialCohort(cohort));
};

/** Tells the server of a new installation; before its answer a guest finds no way in. */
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
