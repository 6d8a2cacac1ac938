import { View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import { useKeepAwake } from '../../platform/useKeepAwake';
import type { Match } from '../../protocol';
import { BackButton, MatchTime, PictureBackground } from '../../ui';
import { isMatchOver, useDidMatchStart } from '../sides';
import { HeaderCompetitionBg } from './HeaderCompetitionBg';
import { MatchHeaderScore } from './MatchHeaderScore';
import { MatchHeaderTeam } from './MatchHeaderTeam';
import { MatchInfoBackground } from './MatchInfoBackground';

function MatchPlate({ homeTeam, awayTeam, startAt }: Match) {
  const styles = useStyles();
  const didMatchStart = useDidMatchStart();
  const isOver = useAppSelector(isMatchOver);
  useKeepAwake(didMatchStart && !isOver);
  return (
    <View style={styles.plate}>
      <MatchInfoBackground didMatchStart={didMatchStart} awayTeamId={awayTeam.id} propStyles={styles.ground} />
      <MatchHeaderTeam team={homeTeam} />
      {didMatchStart ? <MatchHeaderScore /> : <MatchTime UTC={startAt.datetime} isSmall />}
      <MatchHeaderTeam team={awayTeam} isAwayTeam />
    </View>
  );
}

export function MatchHeader() {
  const styles = useStyles();
  const match = useAppSelector(({ matchScreen }) => matchScreen.match);
  return (
    <PictureBackground name="bg_match_header" style={styles.header}>
      <HeaderCompetitionBg />
      <BackButton />
      {match.id !== undefined && <MatchPlate {...match} />}
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  header: { width: '100%', height: vspt(53), alignItems: 'center' },
  plate: { width: '59%', height: '100%', flexDirection: 'row', alignItems: 'center' },
  ground: { top: vspt(16) },
}));
