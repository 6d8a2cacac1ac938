import type { Trophy } from '../../protocol';
import { ClaimTrophyAnimation } from '../claim/ClaimTrophyAnimation';
import { useLitClaim } from '../claim/claims';
import { ProfileHistoryTrophy, useShelfTrophyHeight } from '../../frame';

interface PlayerProfileTrophyProps {
  trophy: Trophy;
  seasonNumber: number;
}

/** A trophy of a season. It lights up when it is claimed, and stays lit. */
export function PlayerProfileTrophy({ trophy, seasonNumber }: PlayerProfileTrophyProps) {
  const height = useShelfTrophyHeight();
  const litClaim = useLitClaim(
    ({ competition }) => competition.seasonNumber === seasonNumber && competition.type === trophy.type,
  );
  return (
    <ProfileHistoryTrophy trophy={trophy} seasonNumber={seasonNumber}>
      {litClaim > 0 && (
        <ClaimTrophyAnimation
          key={litClaim}
          claimId={litClaim}
          type={trophy.type}
          place={trophy.place}
          height={height}
        />
      )}
    </ProfileHistoryTrophy>
  );
}
