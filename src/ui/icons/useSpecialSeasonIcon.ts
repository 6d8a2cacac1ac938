import { MAX_SHIELDS, useAppSelector } from '../../core';
import type { IconName } from './iconTable';

/** The icon to draw for this one: in a special season, players who may hold the extra shield see another shield. */
export const useSpecialSeasonIcon = (icon: IconName | undefined): IconName | undefined => {
  const hasOwnShield = useAppSelector(
    ({ userAccount: { hasSpecialSeason, shieldsData } }) => hasSpecialSeason && shieldsData.maxShields > MAX_SHIELDS,
  );
  return icon === 'SHIELD' && hasOwnShield ? 'SPECIAL_SEASON_SHIELD' : icon;
};
