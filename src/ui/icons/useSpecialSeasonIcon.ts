import { MAX_SHIELDS, useAppSelector } from '../../core';
import type { IconName } from './iconTable';

/** The icon to draw for another: who may hold the extra shield of a special season sees his own kind. */
export const useSpecialSeasonIcon = (icon: IconName | undefined): IconName | undefined => {
  const hasOwnShield = useAppSelector(
    ({ userAccount: { hasSpecialSeason, shieldsData } }) => hasSpecialSeason && shieldsData.maxShields > MAX_SHIELDS,
  );
  return icon === 'SHIELD' && hasOwnShield ? 'SPECIAL_SEASON_SHIELD' : icon;
};
