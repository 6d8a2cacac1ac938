import type { AttributionListeners, DeepLink, Install } from './attribution';
import { onRaised, recordCall } from './standIn';

export type { AttributionListeners, DeepLink, Install };

/** Raised as "attribution.deepLink" and "attribution.install"; the data overrides the defaults. */
export const initAttribution = ({ onDeepLink, onInstall }: AttributionListeners) => {
  recordCall('attribution', 'initAttribution');
  const removers = [
    onRaised('attribution.deepLink', (link) =>
      onDeepLink({ campaign: null, referrerId: null, isFound: true, ...Object(link) }),
    ),
    onRaised('attribution.install', (install) =>
      onInstall({ campaign: null, referrerId: null, isFirstLaunch: true, isOrganic: false, ...Object(install) }),
    ),
  ];
  return () => removers.forEach((remove) => remove());
};

export const setAttributionTracking = async (isAllowed: boolean) =>
  recordCall('attribution', 'setAttributionTracking', isAllowed);

export const startAttribution = async () => recordCall('attribution', 'startAttribution');
export const setAttributionUser = async (userId: string) => recordCall('attribution', 'setAttributionUser', userId);

export const logAttributionEvent = async (name: string, params: Record<string, unknown> = {}) =>
  recordCall('attribution', 'logAttributionEvent', name, params);
