import { View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import {
  AwayPointsIncreaseEvents,
  FinishedPlayStory,
  HeaderCompetitionBg,
  HomePointsIncreaseEvents,
  MatchHeaderScore,
  MatchInfoBackground,
  useDidMatchStart,
} from '../../match';
import type { Match } from '../../protocol';
import { BackButton, MatchTime } from '../../ui';
import { MatchPlayScoreContainer } from '../score/MatchPlayScoreContainer';
import { PlayStoryContainer } from '../story/PlayStoryContainer';
import { useIsHeaderSmall, usePlay } from '../usePlay';
import { MatchPlayHeaderTeam } from './MatchPlayHeaderTeam';

function MatchRow({ homeTeam, awayTeam, startAt }: Match) {
  const styles = useStyles();
  const didMatchStart = useDidMatchStart();
  const isSmallContainer = useIsHeaderSmall();
  return (
    <View style={styles.row}>
      <MatchInfoBackground
        didMatchStart={didMatchStart}
        awayTeamId={awayTeam.id}
        isSmall={isSmallContainer}
        propStyles={styles.plate}
      />
      <MatchPlayHeaderTeam team={homeTeam} isSmallContainer={isSmallContainer} />
      {didMatchStart ? (
        <MatchHeaderScore isSmallContainer={isSmallContainer} />
      ) : (
        <View style={styles.time}>
          <MatchTime UTC={startAt.datetime} isSmall />
        </View>
      )}
      <MatchPlayHeaderTeam team={awayTeam} isSmallContainer={isSmallContainer} isAwayTeam />
    </View>
  );
}

/** The score of the match, the throws, and the possession in this play. */
export function MatchPlayHeader() {
  const styles = useStyles();
  const match = useAppSelector(({ matchScreen }) => matchScreen.match);
  const play = usePlay();
  const isSmall = useIsHeaderSmall();
  if (match.id === undefined || play.id === undefined) return null;
  return (
    <View style={styles.header}>
      <View style={styles.duel}>
        <HeaderCompetitionBg isSmall={isSmall} />
      </View>
      <BackButton />
      <MatchRow {...match} />
      {play.finished ? (
        <View style={styles.summary}>
          <FinishedPlayStory playStory={play} playNumber={play.number} />
        </View>
      ) : (
        <PlayStoryContainer />
      )}
      <MatchPlayScoreContainer />
      <HomePointsIncreaseEvents playId={play.id} />
      <AwayPointsIncreaseEvents playId={play.id} />
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  // The throws below the score take the space that the smaller emblems leave.
  header: { zIndex: 140, width: '100%', height: vspt(60), alignItems: 'center', justifyContent: 'flex-end' },
  // Ends at the possession, which is translucent.
  duel: { position: 'absolute', top: 0, width: '100%', height: vspt(43.3), overflow: 'hidden', pointerEvents: 'none' },
  row: { width: '59%', height: vspt(37), flexDirection: 'row', alignItems: 'flex-end' },
  plate: { bottom: 0 },
  time: { height: vspt(21), justifyContent: 'center' },
  summary: { width: '100%', height: vspt(24), justifyContent: 'center' },
}));
