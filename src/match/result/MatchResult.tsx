import { useAppSelector, useIsUserTeam } from '../../core';
import { CommonModalBgContainer } from '../../frame';
import { MatchInfo, type MatchInfoProps } from './MatchInfo';
import { resultOf } from './resultOf';

/** The teams and the score of a match, across a modal. In the pictures the player's own side, the blue one, is on the left. */
export function MatchResult({ match, isAhead }: MatchInfoProps) {
  const result = useAppSelector((state) => (match.finished ? resultOf(state, match) : undefined));
  return (
    <CommonModalBgContainer bgUri={`result_${result ?? 'ready'}`} isMirrored={useIsUserTeam(match.awayTeam.id)}>
      <MatchInfo match={match} isAhead={isAhead} />
    </CommonModalBgContainer>
  );
}
