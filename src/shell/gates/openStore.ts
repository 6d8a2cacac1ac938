import { SHARE_LINKS, TESTFLIGHT_URL } from '../../core';
import { platform } from '../../platform/device';
import { getEnv } from '../../platform/envChecker';
import { openLink } from '../../platform/links';

/** Opens the page from which this installation is updated. */
export const openStore = async () => {
  if (platform === 'android') return openLink(SHARE_LINKS.androidMarket);
  return openLink((await getEnv()) === 'TESTFLIGHT' ? TESTFLIGHT_URL : SHARE_LINKS.iosMarket);
};
