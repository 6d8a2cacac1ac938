import { useState } from 'react';
import { dispatch, MVP_COMPETITION_TYPE, readState, updateAppAlerts, useAppSelector } from '../../core';
import type { TrophyClaim } from '../../protocol';
import type { RootState } from '../../store';
import { removePlayerProfileLatestClaimTrophyEvent, togglePlayerProfileClaimingTrophy } from '../playerProfile.slice';

export const isMvpClaim = ({ competition }: TrophyClaim) => competition.type === MVP_COMPETITION_TYPE;

/** The claim whose trophy is lit up on its shelf at the moment. */
export const claimOnShelf = ({ playerProfile: { claimingTrophy, claimTrophyEvents } }: RootState) =>
  claimingTrophy ? claimTrophyEvents[0] : undefined;

/** Whether there is a trophy to light up; a career that has not arrived yet may still bring it. */
const hasTrophy = (claim: TrophyClaim) => {
  const { career, playerSeasons } = readState().playerProfile;
  const { type, seasonNumber } = claim.competition;
  if (isMvpClaim(claim)) return !career || career.trophies.some((trophy) => trophy.type === type);
  return playerSeasons.some(
    (season) => season.seasonNumber === seasonNumber && season.trophies.some((trophy) => trophy.type === type),
  );
};

/** The next claim follows. Only the first one can end, and each only once. */
export const finishClaim = (claimId: number) => {
  if (readState().playerProfile.claimTrophyEvents[0]?.id !== claimId) return;
  dispatch(removePlayerProfileLatestClaimTrophyEvent());
  dispatch(togglePlayerProfileClaimingTrophy(false));
};

/** The rewards are paid; the trophy takes its place, if the profile is still there to show it. */
export const settleClaim = (claim: TrophyClaim, areMoreWaiting: boolean) => {
  dispatch(updateAppAlerts({ hasUncollectedTrophies: areMoreWaiting }));
  if (readState().playerProfile.claimTrophyEvents[0]?.id !== claim.id) return;
  if (hasTrophy(claim)) dispatch(togglePlayerProfileClaimingTrophy(true));
  else finishClaim(claim.id);
};

/** The next claim follows, unless this one's trophy is being shown; whoever opens the profile anew finds what he has left. */
export const leaveClaim = (claimId: number) => {
  if (!readState().playerProfile.claimingTrophy) finishClaim(claimId);
};

/** The last claim that has lit up this trophy, which stays lit; 0 for none. */
export const useLitClaim = (isMeant: (claim: TrophyClaim) => boolean) => {
  const current = useAppSelector((state) => {
    const claim = claimOnShelf(state);
    return claim && isMeant(claim) ? claim.id : 0;
  });
  const [last, setLast] = useState(current);
  if (current && current !== last) setLast(current);
  return current || last;
};
