import { competitionOf, createStyles, IMAGES } from '../../core';
import { CommonModalBgContainer } from '../../frame';
import type { Match } from '../../protocol';
import { Picture } from '../../ui';
import { MatchInfo } from './MatchInfo';

export interface MatchResultProps {
  match: Match;
  /** Whose player stands beside the card. */
  competitionType?: number;
}

/** Who plays whom, and how it stands, across a modal. */
export function MatchResult({ match, competitionType = match.competition.type }: MatchResultProps) {
  const styles = useStyles();
  return (
    <CommonModalBgContainer bgUri={IMAGES.LIVE_MATCH_REWARD_BG}>
      <Picture name={competitionOf(competitionType)?.player ?? IMAGES.PLAYER_LEAGUE} style={styles.player} />
      <MatchInfo match={match} />
    </CommonModalBgContainer>
  );
}

const useStyles = createStyles(() => ({
  player: { position: 'absolute', left: '-21%', height: '100%', aspectRatio: 1.6850152905198776 },
}));
