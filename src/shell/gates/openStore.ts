import { SHARE_LINKS, TESTFLIGHT_URL } from '../../core';
import { platform } from '../../platform/device';
import { getEnv } from '../../platform/envChecker';
import { openLink } from '../../platform/links';

/** Opens the store page for updating the game. */
export const openStore = async () => {
  if (platform === 'ios') return openLink((await getEnv()) === 'TESTFLIGHT' ? TESTFLIGHT_URL : SHARE_LINKS.iosMarket);
  return (await openLink(SHARE_LINKS.androidMarket)) || openLink(SHARE_LINKS.androidMarketSite);
};
