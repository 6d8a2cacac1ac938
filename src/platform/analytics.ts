import type { ConsentMap } from './consent';
import { firebaseAnalytics } from './firebase';

export const logAnalyticsEvent = async (name: string): Promise<void> => {
  const library = await firebaseAnalytics();
  library?.logEvent(library.getAnalytics(), name);
};

/** Called once the player's consent is known; nothing is collected before. */
export const startAnalytics = async (consent: ConsentMap): Promise<void> => {
  const library = await firebaseAnalytics();
  if (!library) return;
  const analytics = library.getAnalytics();
  await library.setConsent(analytics, consent);
  await library.setAnalyticsCollectionEnabled(analytics, true);
};

/** Measures an advertisement's success on the phone itself, so that the e-mail address is not sent. */
export const startConversionMeasurement = async (email: string): Promise<void> => {
  const library = await firebaseAnalytics();
  await library?.initiateOnDeviceConversionMeasurementWithEmailAddress(library.getAnalytics(), email);
};
