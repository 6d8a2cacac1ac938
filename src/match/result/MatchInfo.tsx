import { Text, View } from 'react-native';
import { createStyles } from '../../core';
import type { Match } from '../../protocol';
import { FitText, hardTextShadow, MatchTime } from '../../ui';
import { MatchHeaderTeam } from '../header/MatchHeaderTeam';
import { MatchInfoBackground } from '../header/MatchInfoBackground';

/** The winner's points are highlighted. */
function MatchScore({ homeTeam, homePoints, awayPoints }: Match) {
  const styles = useStyles();
  return (
    <View style={[styles.score, homeTeam.nationalTeam && styles.wideScore]}>
      <FitText style={styles.points}>
        <Text style={homePoints > awayPoints && styles.more}>{homePoints}</Text>-
        <Text style={awayPoints > homePoints && styles.more}>{awayPoints}</Text>
      </FitText>
    </View>
  );
}

export interface MatchInfoProps {
  match: Match;
  /** The match has not begun: its time is shown in place of the score. */
  isAhead?: boolean;
}

/** Both teams and the score, on the plate of the match's header. */
export function MatchInfo({ match, isAhead = false }: MatchInfoProps) {
  const { homeTeam, awayTeam, startAt } = match;
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <MatchInfoBackground didMatchStart={!isAhead} awayTeamId={awayTeam.id} />
      <MatchHeaderTeam inModal team={homeTeam} />
      {isAhead ? <MatchTime UTC={startAt.datetime} isSmall /> : <MatchScore {...match} />}
      <MatchHeaderTeam inModal team={awayTeam} isAwayTeam />
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  card: { width: '61%', height: vspt(53), flexDirection: 'row', alignItems: 'center' },
  score: { width: vspt(50), height: vspt(21), alignItems: 'center', justifyContent: 'center' },
  wideScore: { width: vspt(56) },
  points: { ...text.p4, ...hardTextShadow },
  more: text.h4,
}));
