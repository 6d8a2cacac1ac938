import { useState } from 'react';
import { MVP_COMPETITION_TYPE, useAppSelector } from '../../core';
import { ClaimTrophyAnimation } from '../claim/ClaimTrophyAnimation';
import { claimOnShelf } from '../claim/claims';
import { ProfileTrophy, useCareerTrophyHeight } from '../../frame';

/** The last one on the shelf, for those who play where there is an MVP season. */
export function MvpTrophy() {
  const height = useCareerTrophyHeight();
  const trophy = useAppSelector(({ playerProfile }) =>
    playerProfile.trophies.find(({ type }) => type === MVP_COMPETITION_TYPE),
  );
  const isClaimed = useAppSelector((state) => claimOnShelf(state)?.competition.type === MVP_COMPETITION_TYPE);
  const [isLit, setIsLit] = useState(isClaimed);
  if (isClaimed && !isLit) setIsLit(true);
  if (!trophy) return null;
  return (
    <ProfileTrophy trophy={trophy}>
      {isLit && <ClaimTrophyAnimation type={trophy.type} height={height} />}
    </ProfileTrophy>
  );
}
