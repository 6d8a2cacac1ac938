import { Text, View } from 'react-native';
import { createStyles, shortNumber, useScale } from '../../core';
import type { PlayStory, Throw } from '../../protocol';
import { hairline, hardTextShadow, PossessionIcon, Translation } from '../../ui';
import { PlayerPicture } from '../PlayerPicture';
import { useIsUserTeamAway, useSideColour } from '../sides';
import { NoAttemptStory } from './NoAttemptStory';
import { PlayStoryBackground } from './PlayStoryBackground';
import { Scorer } from './Scorer';
import { shootersOf } from './shooters';

const AVATARS = 2;

interface SideProps {
  throws: readonly Throw[];
  isAwayTeam: boolean;
}

function PlayStoryAvatars({ throws, isAwayTeam }: SideProps) {
  const styles = useStyles();
  return (
    <View style={[styles.avatars, isAwayTeam ? styles.row : styles.mirroredRow]}>
      {throws.slice(0, AVATARS).map(({ user }, index) => (
        <View key={user.id} style={index > 0 && styles.second}>
          <PlayerPicture user={user} isAwayTeam={isAwayTeam} height={index > 0 ? 14 : 19} />
        </View>
      ))}
    </View>
  );
}

const COMMENTS = [
  "#player# doesn't have any shots!",
  '#player# scores <b>#points# points</b> from 1 shot!',
  '#player# scores <b>#points# points</b> from #numberOfThrows# shots!',
] as const;

function ShooterLine({ user, points }: Throw) {
  const styles = useStyles();
  const values = {
    player: user.playerUsername,
    points: points.reduce((sum, each) => sum + each, 0),
    numberOfThrows: points.length,
  };
  return (
    <Translation
      textStyles={styles.line}
      tagStyles={styles.points}
      values={values}
      textContainer
      numberOfLines={1}
      adjustsFontSizeToFit
    >
      {COMMENTS[Math.min(points.length, 2)]}
    </Translation>
  );
}

function PlayStoryPossession({ homePossession, awayPossession }: Pick<PlayStory, 'homePossession' | 'awayPossession'>) {
  const styles = useStyles();
  const isUserTeamAway = useIsUserTeamAway();
  return (
    <View style={styles.row}>
      <PossessionIcon isUserTeamAway={isUserTeamAway} propStyles={styles.icon} />
      <Text style={styles.possession}>{`${shortNumber(homePossession)} vs ${shortNumber(awayPossession)}`}</Text>
      <PossessionIcon isAwayTeam isUserTeamAway={isUserTeamAway} propStyles={styles.icon} />
    </View>
  );
}

/** So many fit into the strip of a play's own screen. */
const LINES = 3;

interface FinishedPlayStoryProps {
  playStory: Pick<PlayStory, 'homePossession' | 'awayPossession' | 'throws'>;
  playNumber?: number;
  inMatchScreen?: boolean;
  /** The player was one of the main players, so the row is highlighted. */
  isUserPlay?: boolean;
}

/** The result of a play: each player's shots and points. */
export function FinishedPlayStory({
  playStory,
  playNumber = 1,
  inMatchScreen = false,
  isUserPlay = false,
}: FinishedPlayStoryProps) {
  const styles = useStyles();
  const { boxShrink } = useScale();
  const { homePossession, awayPossession } = playStory;
  const isAwayTeam = awayPossession > homePossession;
  const side = useSideColour(isAwayTeam);
  const shooters = shootersOf(playStory);
  return (
    <View style={[styles.frame, inMatchScreen ? styles.whole : styles.strip]}>
      {shooters.length === 0 ? (
        <NoAttemptStory playNumber={playNumber} haveEqualPossession={homePossession === awayPossession} />
      ) : (
        <PlayStoryBackground isAwayTeam={isAwayTeam} isUserPlay={isUserPlay}>
          <Scorer shooters={shooters} playNumber={playNumber} side={side} isAwayTeam={isAwayTeam} />
          <PlayStoryAvatars throws={shooters} isAwayTeam={isAwayTeam} />
          <View
            style={[
              styles.commentary,
              isAwayTeam ? styles.awayCommentary : styles.homeCommentary,
              !inMatchScreen && { transform: [{ scale: boxShrink * Math.min(1, LINES / (1 + shooters.length)) }] },
            ]}
          >
            <PlayStoryPossession {...playStory} />
            {shooters.map((shooter) => (
              <ShooterLine key={shooter.user.id} {...shooter} />
            ))}
          </View>
        </PlayStoryBackground>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  frame: { width: '100%', borderWidth: hairline, borderColor: 'rgba(172, 172, 172, 0.25)' },
  whole: { height: '100%' },
  strip: { height: vspt(22) },
  row: { flexDirection: 'row', alignItems: 'center' },
  mirroredRow: { flexDirection: 'row-reverse' },
  avatars: { width: vspt(34), height: vspt(20), alignItems: 'flex-end', justifyContent: 'center' },
  second: { left: vspt(2), zIndex: 1 },
  commentary: { flex: 1, justifyContent: 'center', paddingHorizontal: hspt(8) },
  homeCommentary: { alignItems: 'flex-start', transformOrigin: 'left' },
  awayCommentary: { alignItems: 'flex-end', transformOrigin: 'right' },
  icon: { height: vspt(5) },
  possession: { ...text.h8, marginHorizontal: hspt(4) },
  // Long lines end in front of the scorer.
  line: { ...text.p8small, ...hardTextShadow },
  points: { color: 'rgb(255, 212, 92)' },
}));
