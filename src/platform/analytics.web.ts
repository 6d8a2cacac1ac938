import type { ConsentMap } from './consent';
import { recordCall } from './standIn';

export const logAnalyticsEvent = async (name: string) => recordCall('analytics', 'logAnalyticsEvent', name);
export const startAnalytics = async (consent: ConsentMap) => recordCall('analytics', 'startAnalytics', consent);

export const startConversionMeasurement = async (email: string) =>
  recordCall('analytics', 'startConversionMeasurement', email);
