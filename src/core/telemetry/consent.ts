import type { ConsentMap } from '../../platform/consent';
import { getAdvertisingId } from '../../platform/device';
import { readState, subscribe } from '../state';

/** What the player allows, as soon as it is known; nothing is told to an outside service before. */
export const consentAnswer = () =>
  new Promise<ConsentMap>((resolve) => {
    const answer = () => readState().common.consentMap;
    const known = answer();
    if (known) return resolve(known);
    const unsubscribe = subscribe(() => {
      const given = answer();
      if (!given) return;
      unsubscribe();
      resolve(given);
    });
  });

/** Null where the player keeps it to himself. */
export const getAllowedAdvertisingId = async (): Promise<string | null> => {
  const consent = await consentAnswer();
  return consent.ad_storage && consent.ad_user_data ? getAdvertisingId() : null;
};
