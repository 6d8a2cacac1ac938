import type { TeamBadge } from '../protocol';
import { Flag } from '../ui';
import { TeamLogo } from './TeamLogo';

interface TeamEmblemProps {
  team: Pick<TeamBadge, 'nationalTeam' | 'flag' | 'logo'>;
  height: number;
}

/** The logo of a club, or the flag of a nation. */
export function TeamEmblem({ team: { nationalTeam, flag, logo }, height }: TeamEmblemProps) {
  return nationalTeam ? <Flag type={flag} propStyles={{ height }} /> : <TeamLogo logo={logo} propStyles={{ height }} />;
}
