import { useSelector } from 'react-redux';
import type { RootState } from '../store';
import { platform } from '../platform/device';
import { hasFacebook } from '../platform/facebook';
import { hasGoogle } from '../platform/google';
import { findTranslation } from './utilities';
import { isPictureName, type PictureName } from './pictures';
import { MATCH_REQUIRED_ACADEMY_LEVEL } from './constants';
import {
  ANNIVERSARY_SEASON,
  FIRST_MERGE_SEASON,
  LUCKY_CARD_SEASON_NUMBER,
  PLAIN_ACADEMY_COHORT,
  SOCIAL_PLATFORM_TYPE,
  VALENTINES_SEASON_NUMBER,
} from '../protocol';

export const useAppSelector = useSelector.withTypes<RootState>();

const nationalTeamId = ({ userAccount }: RootState) => userAccount.activeNationalTeam?.id ?? 0;

/** False for team 0, the id of a player without a team. */
export const isUserTeam = (state: RootState, teamId: number) =>
  teamId > 0 && (teamId === state.userProfile.userTeamId || teamId === nationalTeamId(state));

const seasonNumber = ({ userAccount }: RootState) => userAccount.season.number;

export const isSyncedWithFacebook = ({ userProfile }: RootState) =>
  userProfile.syncedWithFacebook || userProfile.socialPlatform === SOCIAL_PLATFORM_TYPE.FACEBOOK;

export const useSyncedWithFacebook = () => useAppSelector(isSyncedWithFacebook);

/** Every iPhone has Apple's sign-in. */
const HAS_ACCOUNTS = hasFacebook || hasGoogle || platform === 'ios';

/** Whether the player is a guest who can save his progress by linking an account. */
export const canLinkAccount = ({ userProfile }: RootState) =>
  HAS_ACCOUNTS && userProfile.socialPlatform === SOCIAL_PLATFORM_TYPE.GUEST;

export const useTranslation = (key: string) =>
  useAppSelector(({ lang }) => findTranslation(lang.translations, key) || key);

export const playerUsername = ({ userProfile }: RootState) => userProfile.userName || userProfile.firstName;
export const usePlayerUsername = () => useAppSelector(playerUsername);

export const useIsGiftsOnPurchasesSeason = () =>
  useAppSelector((state) => seasonNumber(state) === state.userAccount.giftsOnPurchasesSeasonNumber);

export const useIsUserTeam = (teamId: number) => useAppSelector((state) => isUserTeam(state, teamId));

export const useIsUserTeamMatch = (homeTeamId: number, awayTeamId: number) =>
  useAppSelector((state) => isUserTeam(state, homeTeamId) || isUserTeam(state, awayTeamId));

/** Seconds at arrival; the caller subtracts the time since the booster's `updatedAt`. */
export const energyBoosterExpiresIn = ({ userAccount: { activeBooster } }: RootState) =>
  activeBooster?.type === 'boosterEnergy' ? activeBooster.expiresIn : 0;

export const useEnergyBoosterExpiresIn = () => useAppSelector(energyBoosterExpiresIn);

/** In the academy, players of one group have a locked menu, and a button that stays plain while it flips by itself. */
export const useHasPlainAcademy = () =>
  useAppSelector(
    ({ userAccount, userProfile }) =>
      userProfile.testCohort === PLAIN_ACADEMY_COHORT && userAccount.academyLevel < MATCH_REQUIRED_ACADEMY_LEVEL,
  );

export const useIsAnniversarySeason = () => useAppSelector((state) => seasonNumber(state) === ANNIVERSARY_SEASON);

export const useValentinesSeasonAsset = (name: PictureName): PictureName => {
  const isValentines = useAppSelector((state) => seasonNumber(state) === VALENTINES_SEASON_NUMBER);
  const ofSeason = `s${VALENTINES_SEASON_NUMBER}_${name}`;
  return isValentines && isPictureName(ofSeason) ? ofSeason : name;
};

/** From the third matchday on, small teams are told that they will be merged. */
export const isTeamMergeTime = ({ userAccount: { season } }: RootState) =>
  season.matchday >= 3 && season.number >= FIRST_MERGE_SEASON;
export const useShowTeamMergeInfo = () => ({ showMergeInfo: useAppSelector(isTeamMergeTime) });

export const isLuckyCardSeason = (state: RootState) => seasonNumber(state) === LUCKY_CARD_SEASON_NUMBER;
export const useIsLuckyCardSeason = () => useAppSelector(isLuckyCardSeason);
