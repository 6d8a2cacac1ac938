import type { ConsentMap } from './consent';
import { firebaseAnalytics } from './firebase';

export const logAnalyticsEvent = async (name: string): Promise<void> => {
  const library = await firebaseAnalytics();
  library?.logEvent(library.getAnalytics(), name);
};

/** Nothing is collected before the player's consent is known. */
export const startAnalytics = async (consent: ConsentMap): Promise<void> => {
  const library = await firebaseAnalytics();
  if (!library) return;
  const analytics = library.getAnalytics();
  await library.setConsent(analytics, consent);
  await library.setAnalyticsCollectionEnabled(analytics, true);
};

/** Lets an advertisement's success be measured on the phone itself, without the address leaving it. */
export const startConversionMeasurement = async (email: string): Promise<void> => {
  const library = await firebaseAnalytics();
  await library?.initiateOnDeviceConversionMeasurementWithEmailAddress(library.getAnalytics(), email);
};
