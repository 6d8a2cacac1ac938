import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { LinearGradient, Picture } from '../../ui';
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

/** The court behind a play's row, seen from another place than its neighbours, between the colours of both teams. */
export function PlayCourt({ number, homePossession, awayPossession, isFocused, isLivePlay }: PlayCourtProps) {
  const isUserTeamAway = useIsUserTeamAway();
  return (
    <View style={[fixed.court, isFocused && (isLivePlay ? fixed.lit : fixed.dim)]}>
      <Picture
        name={isLivePlay ? 'row_play_live' : (COURTS[number % COURTS.length] ?? 'row_play_1')}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, !isLivePlay && fixed.calm]}>
        <TeamEnd isAhead={isLivePlay || homePossession > awayPossession} />
        <TeamEnd isAwayTeam isAhead={isLivePlay || awayPossession > homePossession} />
      </View>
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
  court: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dim: { opacity: 0.7 },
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
