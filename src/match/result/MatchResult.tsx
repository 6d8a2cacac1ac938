import { useIsUserTeam } from '../../core';
import { CommonModalBgContainer } from '../../frame';
import { MatchInfo, type MatchInfoProps } from './MatchInfo';

/** Who plays whom, and how it stands, across a modal: the player's own side in blue, wherever it plays. */
export function MatchResult({ match, isAhead }: MatchInfoProps) {
  const isBlueAway = useIsUserTeam(match.awayTeam.id);
  const lead = match.finished ? match.homePoints - match.awayPoints : 0;
  const blueLead = isBlueAway ? -lead : lead;
  const outcome = blueLead > 0 ? 'result_won' : 'result_lost';
  return (
    <CommonModalBgContainer bgUri={blueLead === 0 ? 'result_ready' : outcome} isMirrored={isBlueAway}>
      <MatchInfo match={match} isAhead={isAhead} />
    </CommonModalBgContainer>
  );
}
