import { View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import type { MatchPlaySummary } from '../../protocol';
import { hairline, PressGuard } from '../../ui';
import { MatchPlayPossessionBar } from '../possession/MatchPlayPossessionBar';
import { MatchPlayScore } from '../possession/MatchPlayScore';
import { AwayPointsIncreaseEvents, HomePointsIncreaseEvents } from '../possession/PossessionAlerts';
import { PlayThrowsCount } from '../possession/ThrowsCount';
import { useIsOwnMatch } from '../sides';
import { PlayClosedStory } from '../story/PlayClosedStory';
import { ButtonCountdown, ButtonText, MatchPlayButton, MatchPlayNumber } from './MatchPlayButton';
import { MatchPlayRowPlayers } from './MatchPlayRowPlayers';
import { PlayCourt } from './PlayCourt';
import { useIsLivePlay, useIsPlayClosed } from './useSecondsOfPlay';

interface PlayRowProps {
  play: MatchPlaySummary;
  isFocused: boolean;
  /** The player is one of its main players. */
  isUserPlay: boolean;
}

interface OpenPlayProps extends PlayRowProps {
  isLivePlay: boolean;
  isPlayClosed: boolean;
}

function PlayNotFinishedRowLayout({ play, isFocused, isUserPlay, isLivePlay, isPlayClosed }: OpenPlayProps) {
  const styles = useStyles();
  const isUserTeamMatch = useIsOwnMatch();
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const { id, number, endsIn, homePossession, awayPossession, homePlayers, awayPlayers, rankings } = play;
  const possession = { homePossession, awayPossession };
  return (
    <>
      <PlayCourt
        number={number}
        {...possession}
        isFocused={isFocused}
        isLivePlay={isLivePlay}
        isPlayClosed={isPlayClosed}
      />
      <View style={styles.row}>
        <MatchPlayRowPlayers players={homePlayers} assists={rankings.home.length} userId={userId} />
        <View style={styles.score}>
          <MatchPlayScore {...possession}>
            {isFocused || isLivePlay ? (
              <View style={styles.button}>
                <MatchPlayButton playId={id} playNumber={number} isFocused={isFocused} isPlayClosed={isPlayClosed}>
                  {isLivePlay ? (
                    <ButtonCountdown endsIn={endsIn} />
                  ) : (
                    <ButtonText isUserTeamMatch={isUserTeamMatch} isUserPlay={isUserPlay} />
                  )}
                </MatchPlayButton>
                <PressGuard />
              </View>
            ) : (
              <View style={styles.number}>
                <MatchPlayNumber playNumber={number} isPale />
              </View>
            )}
          </MatchPlayScore>
          <MatchPlayPossessionBar {...possession}>
            {!isPlayClosed && play.numberOfThrows !== undefined && (
              <PlayThrowsCount numberOfThrows={play.numberOfThrows} {...possession} />
            )}
          </MatchPlayPossessionBar>
          <View style={styles.alerts}>
            <HomePointsIncreaseEvents playId={id} />
            <AwayPointsIncreaseEvents playId={id} />
          </View>
        </View>
        <MatchPlayRowPlayers players={awayPlayers} assists={rankings.away.length} userId={userId} isAwayTeam />
      </View>
    </>
  );
}

/** A future or live play, or one whose throws are being shown. */
export function PlayNotFinishedRow(row: PlayRowProps) {
  const { play, isUserPlay } = row;
  const story = useAppSelector(({ matchScreen }) => matchScreen.stories[0]);
  const isLivePlay = useIsLivePlay(play.endsIn);
  const isPlayClosed = useIsPlayClosed(play.endsIn);
  if (story?.playId === play.id) return <PlayClosedStory story={story} isUserPlay={isUserPlay} />;
  return <PlayNotFinishedRowLayout {...row} isLivePlay={isLivePlay} isPlayClosed={isPlayClosed} />;
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  row: { flex: 1, flexDirection: 'row', borderWidth: hairline, borderColor: 'rgba(172, 182, 216, 0.12)' },
  score: { flex: 1, justifyContent: 'center' },
  button: { flex: 1, height: vspt(20), alignItems: 'center', justifyContent: 'center' },
  number: { flex: 1, marginBottom: vspt(1) },
  alerts: {
    position: 'absolute',
    bottom: vspt(15),
    left: -hspt(55),
    right: -hspt(55),
    zIndex: 5,
    pointerEvents: 'none',
  },
}));
