import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAppSelector } from '../../core';
import { LinearGradient, Picture } from '../../ui';
import { homeShareOf } from '../possession/MatchPlayPossessionBar';
import { useIsUserTeamAway, useSideColour } from '../sides';

interface PlayCourtProps {
  number: number;
  homePossession: number;
  awayPossession: number;
  /** Transparent, for the highlight behind it. */
  isFocused: boolean;
  isLivePlay: boolean;
}

const COURTS = ['row_play_1', 'row_play_2', 'row_play_3'] as const;
/** From the edge of the screen inwards; the side that is behind is darker. */
const PAINTS = {
  blue: { ahead: ['rgb(0, 122, 240)', 'rgb(6, 62, 146)'], behind: ['rgb(16, 58, 112)', 'rgb(14, 32, 66)'] },
  red: { ahead: ['rgb(222, 26, 16)', 'rgb(126, 10, 12)'], behind: ['rgb(110, 24, 24)', 'rgb(60, 16, 22)'] },
} as const;

/** One team's end of a row, slanted like the pictures of won plays. */
function TeamEnd({ isAwayTeam = false, isAhead }: { isAwayTeam?: boolean; isAhead: boolean }) {
  const colours = PAINTS[useSideColour(isAwayTeam)];
  return (
    <View style={[fixed.end, isAwayTeam && fixed.awayEnd]}>
      <LinearGradient
        colors={isAhead ? colours.ahead : colours.behind}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={[fixed.plate, isAhead && fixed.plateAhead]}
      />
    </View>
  );
}

/** The possession bar's ends, in percent of the row. */
const BAR = [25.5, 74.5] as const;
const LIGHTS = {
  blue: ['rgba(0, 104, 232, 0.72)', 'rgba(0, 92, 240, 0.56)'],
  red: ['rgba(206, 14, 8, 0.72)', 'rgba(224, 24, 12, 0.34)'],
} as const;

/** A team's light on the court, as far as its possession reaches. */
function TeamLight({ from, to, isAwayTeam = false }: { from: number; to: number; isAwayTeam?: boolean }) {
  const [outside, inside] = LIGHTS[useSideColour(isAwayTeam)];
  return (
    <LinearGradient
      colors={isAwayTeam ? [inside, outside] : [outside, inside]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={[fixed.light, isAwayTeam && fixed.border, { left: `${from}%`, width: `${to - from}%` }]}
    />
  );
}

/** The nearer a play is, the more lamps are on above its court. */
const useShade = (number: number) =>
  useAppSelector(({ matchScreen }) => {
    const before = matchScreen.matchPlays.filter((play) => !play.finished && play.number < number).length;
    return Math.min(0.26, 0.09 * before);
  });

/** The court behind a play's row, seen from another place than its neighbours, between the colours of both teams. */
export function PlayCourt({ number, homePossession, awayPossession, isFocused, isLivePlay }: PlayCourtProps) {
  const isUserTeamAway = useIsUserTeamAway();
  const shade = useShade(number);
  const border = BAR[0] + ((BAR[1] - BAR[0]) * homeShareOf(homePossession, awayPossession)) / 100;
  return (
    <View style={[fixed.court, isFocused && (isLivePlay ? fixed.lit : fixed.dim)]}>
      <Picture
        name={isLivePlay ? 'row_play_live' : (COURTS[number % COURTS.length] ?? 'row_play_1')}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <TeamLight from={-10} to={border} />
      <TeamLight from={border} to={110} isAwayTeam />
      <View style={[StyleSheet.absoluteFill, !isLivePlay && fixed.calm]}>
        <TeamEnd isAhead={isLivePlay || homePossession > awayPossession} />
        <TeamEnd isAwayTeam isAhead={isLivePlay || awayPossession > homePossession} />
      </View>
      {!isLivePlay && (
        <>
          <View style={[fixed.shade, { opacity: shade }]} />
          <View style={fixed.board} />
        </>
      )}
      {isLivePlay && <Picture name="row_play_crowd" style={[fixed.crowd, isUserTeamAway && fixed.mirrored]} />}
      {isLivePlay && <Animated.View style={[fixed.glow, PULSE]} />}
    </View>
  );
}

const PULSE = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.35 } },
  animationDuration: 900,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

const fixed = StyleSheet.create({
  court: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgb(8, 9, 17)' },
  /** Behind the play's number. */
  board: {
    position: 'absolute',
    left: '38.5%',
    width: '23%',
    top: '38.5%',
    height: '15%',
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: 'rgba(172, 182, 216, 0.5)',
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    backgroundColor: 'rgb(9, 10, 18)',
  },
  light: { position: 'absolute', top: 0, bottom: 0, transform: [{ skewX: '-13deg' }] },
  border: { borderLeftWidth: 2, borderColor: 'rgba(255, 255, 255, 0.55)' },
  dim: { opacity: 0.8 },
  lit: { opacity: 0.88 },
  // The play that is running has the strongest colours.
  calm: { opacity: 0.66 },
  end: { position: 'absolute', top: 0, bottom: 0, left: 0, width: '23%' },
  awayEnd: { left: '77%', transform: [{ scaleX: -1 }] },
  plate: {
    ...StyleSheet.absoluteFill,
    left: '-20%',
    borderRightWidth: 2,
    borderColor: 'rgba(190, 200, 232, 0.25)',
    transform: [{ skewX: '-13deg' }],
  },
  plateAhead: { borderColor: 'rgba(255, 255, 255, 0.8)' },
  crowd: { position: 'absolute', top: 0, left: 0, width: '100%', height: '26%' },
  glow: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: 'rgb(255, 196, 84)',
    boxShadow: 'inset 0 0 16px 2px rgba(255, 176, 60, 0.75)',
  },
  mirrored: { transform: [{ scaleX: -1 }] },
});
