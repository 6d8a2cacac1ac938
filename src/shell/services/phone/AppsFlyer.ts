import { useEffect, useRef } from 'react';
import { AppAnalyticsEvents, dispatch, logEvent, setDeepLinkData, useAppSelector } from '../../../core';
import { initAttribution, setAttributionUser, startAttribution } from '../../../platform/attribution';

const FRIEND_INVITE = 'friendInvite';

const ignore = () => undefined;

/** The next sign-in names the campaign that has brought the player. */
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

/** Finds out what has brought the player here; nothing is sent before he has been asked for his consent. */
export function AppsFlyer() {
  const hasStarted = useRef(false);
  const isConsentKnown = useAppSelector(({ common }) => common.consentMap !== null);
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);

  useEffect(listen, []);

  useEffect(() => {
    if (!isConsentKnown || hasStarted.current) return;
    hasStarted.current = true;
    startAttribution().catch(ignore);
    logEvent(AppAnalyticsEvents.SESSION_START);
  }, [isConsentKnown]);

  useEffect(() => {
    if (userId) setAttributionUser(String(userId)).catch(ignore);
  }, [userId]);

  return null;
}
