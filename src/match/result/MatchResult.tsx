import { StyleSheet, View } from 'react-native';
import { competitionOf, createStyles } from '../../core';
import { CommonModalBgContainer } from '../../frame';
import { Picture } from '../../ui';
import { MatchInfo, type MatchInfoProps } from './MatchInfo';

export interface MatchResultProps extends MatchInfoProps {
  /** Whose player stands beside the card. */
  competitionType?: number;
}

/** Who plays whom, and how it stands, across a modal. */
export function MatchResult({ match, isAhead, competitionType = match.competition.type }: MatchResultProps) {
  const styles = useStyles();
  return (
    <CommonModalBgContainer bgUri="bg_live_match_reward">
      <View style={styles.band}>
        <Picture name={competitionOf(competitionType)?.players?.[0] ?? 'bg_player_league'} style={styles.player} />
      </View>
      <MatchInfo match={match} isAhead={isAhead} />
    </CommonModalBgContainer>
  );
}

const useStyles = createStyles(() => ({
  band: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  player: { position: 'absolute', left: '-23%', height: '100%', aspectRatio: 1.6850152905198776 },
}));
