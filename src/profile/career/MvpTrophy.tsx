import { MVP_COMPETITION_TYPE } from '../../protocol';
import { ClaimTrophyAnimation } from '../claim/ClaimTrophyAnimation';
import { isMvpClaim, useLitClaim } from '../claim/claims';
import { ProfileTrophy, useCareerTrophyHeight } from '../../frame';
import type { Career } from '../playerProfile.slice';

/** The last trophy on the shelf; only where there is an MVP season. */
export function MvpTrophy({ trophies }: Pick<Career, 'trophies'>) {
  const height = useCareerTrophyHeight();
  const trophy = trophies.find(({ type }) => type === MVP_COMPETITION_TYPE);
  const litClaim = useLitClaim(isMvpClaim);
  if (!trophy) return null;
  return (
    <ProfileTrophy trophy={trophy}>
      {litClaim > 0 && <ClaimTrophyAnimation key={litClaim} claimId={litClaim} type={trophy.type} height={height} />}
    </ProfileTrophy>
  );
}
