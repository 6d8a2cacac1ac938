import {
  bugsnag,
  dispatch,
  getAccessToken,
  prefetch,
  LANGUAGE_KEY,
  parseJson,
  parseLanguage,
  removeAccessToken,
  setAccessToken,
  setBearer,
  setLanguage,
  syncGuidedFtue,
  toggleIsLoggedIn,
  updateUserProfileItems,
  type GuidedFtueSteps,
  type UserProfile,
} from '../core';
import { soundAvatar } from '../emblems';
import { getDeviceId } from '../platform/device';
import { getItem, multiGet, multiRemove, multiSet, type Pair } from '../platform/storage';
import type { UserAvatar } from '../protocol';

const PROFILE_KEYS = [
  'userId',
  'userName',
  'userAvatar',
  'userTeamId',
  'socialPlatform',
  'server',
  'testCohort',
  'firstName',
  'syncedWithFacebook',
  'userCountryFlag',
] as const;

export type StoredProfile = Pick<UserProfile, (typeof PROFILE_KEYS)[number]>;

/** The flag of a player whose country is not known. */
export const NO_FLAG = 'un';

const readNumber = (text?: string | null) => parseInt(text ?? '', 10) || 0;

/** Every value is read on its own, so that a damaged one costs no more than itself. */
const parseProfile = (values: readonly (string | null)[]): StoredProfile => {
  const [id, name, avatar, teamId, platform, server, cohort, firstName, synced, flag] = values;
  return {
    userId: readNumber(id),
    userName: name || null,
    userAvatar: soundAvatar(parseJson<UserAvatar>(avatar ?? null)),
    userTeamId: readNumber(teamId),
    socialPlatform: readNumber(platform),
    server: readNumber(server),
    testCohort: readNumber(cohort),
    firstName: firstName || '',
    syncedWithFacebook: synced === 'true',
    userCountryFlag: flag || NO_FLAG,
  };
};

export const guidedStepsKey = (userId: number) => `guidedFtue_${userId}`;

/** Names the player to the crash reporter. */
export const reportUser = ({ userId, userName, firstName }: StoredProfile) =>
  bugsnag.setUser(String(userId), undefined, userName || firstName);

/** The first screen needs both, and is still to be made. */
const askAhead = async () => {
  prefetch('home');
  prefetch('user/account', { deviceUniqueId: await getDeviceId() });
};

const restorePlayer = async (token: string, profile: StoredProfile) => {
  setBearer(token);
  if (profile.userTeamId > 0) askAhead().catch(() => undefined);
  const steps = parseJson<GuidedFtueSteps>(await getItem(guidedStepsKey(profile.userId)).catch(() => null));
  if (steps) dispatch(syncGuidedFtue(steps));
  reportUser(profile);
  dispatch(updateUserProfileItems(profile));
  dispatch(toggleIsLoggedIn(true));
};

/** Puts the stored player back into the game; without one, or when the store cannot be read, nobody is signed in. */
export const restoreSession = async () => {
  const [token, [language = null, ...values]] = await Promise.all([
    getAccessToken().catch(() => null),
    multiGet([LANGUAGE_KEY, ...PROFILE_KEYS]).catch(() => []),
  ]);
  const lang = parseLanguage(language);
  if (lang) dispatch(setLanguage(lang));

  const profile = parseProfile(values);
  if (token && profile.userId) return restorePlayer(token, profile);
  // A phone keeps its secrets when the game is deleted; a token without its player belongs to an installation long gone.
  if (token && values.length > 0) await removeAccessToken().catch(() => undefined);
  dispatch(toggleIsLoggedIn(false));
};

/** Writes the player who has just signed in over whoever was here before. */
export const storeSession = async (token: string, profile: StoredProfile) => {
  const texts: Pair[] = PROFILE_KEYS.map((key) => {
    const value = profile[key];
    return [key, typeof value === 'object' ? JSON.stringify(value) : String(value)];
  });
  // The push token counts as registered for the player before, whose profile must never meet the new token.
  await multiRemove(['deviceToken', ...PROFILE_KEYS]);
  await setAccessToken(token);
  await multiSet(texts.filter(([key]) => key !== 'userName' || profile.userName));
};
