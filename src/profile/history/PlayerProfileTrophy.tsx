import { useState } from 'react';
import { useAppSelector } from '../../core';
import type { Trophy } from '../../protocol';
import { ClaimTrophyAnimation } from '../claim/ClaimTrophyAnimation';
import { claimOnShelf } from '../claim/claims';
import { ProfileHistoryTrophy, useShelfTrophyHeight } from '../../frame';

export interface PlayerProfileTrophyProps {
  trophy: Trophy;
  seasonNumber: number;
}

/** A trophy of a season; the one that was just collected lights up and stays lit. */
export function PlayerProfileTrophy({ trophy, seasonNumber }: PlayerProfileTrophyProps) {
  const height = useShelfTrophyHeight();
  const isClaimed = useAppSelector((state) => {
    const competition = claimOnShelf(state)?.competition;
    return competition?.seasonNumber === seasonNumber && competition.type === trophy.type;
  });
  const [isLit, setIsLit] = useState(isClaimed);
  if (isClaimed && !isLit) setIsLit(true);
  return (
    <ProfileHistoryTrophy trophy={trophy}>
      {isLit && <ClaimTrophyAnimation type={trophy.type} place={trophy.place} height={height} />}
    </ProfileHistoryTrophy>
  );
}
