import { useEffect, useRef } from 'react';
import {
  allowsAdvertisingId,
  AppAnalyticsEvents,
  dispatch,
  logEvent,
  setDeepLinkData,
  useAppSelector,
} from '../../../core';
import {
  initAttribution,
  setAttributionTracking,
  setAttributionUser,
  startAttribution,
} from '../../../platform/attribution';

const FRIEND_INVITE = 'friendInvite';

const ignore = () => undefined;

/** Stored for the next sign-in, which reports the campaign. */
const setOrigin = (campaign: string | null, referrerId: string | null) => {
  if (!campaign && !referrerId) return;
  dispatch(setDeepLinkData({ adCampaign: campaign ?? '', ...(referrerId && { referralUserId: referrerId }) }));
};

const listen = () =>
  initAttribution({
    onDeepLink: ({ campaign, referrerId, isFound }) => setOrigin(campaign, isFound ? referrerId : null),
    onInstall: ({ campaign, referrerId, isFirstLaunch, isOrganic }) => {
      if (isFirstLaunch && !isOrganic) setOrigin(campaign, campaign === FRIEND_INVITE ? referrerId : null);
    },
  });

/** Finds out which campaign has led to the installation; only after the player has been asked for his consent. */
export function AppsFlyer() {
  const hasStarted = useRef(false);
  const consent = useAppSelector(({ common }) => common.consentMap);
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);

  useEffect(listen, []);

  useEffect(() => {
    if (!consent) return;
    setAttributionTracking(allowsAdvertisingId(consent)).catch(ignore);
    if (hasStarted.current) return;
    hasStarted.current = true;
    startAttribution().catch(ignore);
    logEvent(AppAnalyticsEvents.SESSION_START);
  }, [consent]);

  useEffect(() => {
    if (userId) setAttributionUser(String(userId)).catch(ignore);
  }, [userId]);

  return null;
}
