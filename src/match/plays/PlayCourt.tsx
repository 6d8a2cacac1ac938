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
const PAINTS = {
  blue: ['rgba(0, 112, 232, 0.66)', 'rgba(0, 104, 214, 0.42)', 'rgba(0, 104, 214, 0)'],
  red: ['rgba(212, 14, 8, 0.66)', 'rgba(196, 10, 6, 0.42)', 'rgba(190, 10, 6, 0)'],
} as const;

/** The court behind a play's row, seen from another place than its neighbours, with the leading side's colour on its half. */
export function PlayCourt({ number, homePossession, awayPossession, isFocused, isLivePlay }: PlayCourtProps) {
  const isUserTeamAway = useIsUserTeamAway();
  const isAwayAhead = awayPossession > homePossession;
  const leader = useSideColour(isAwayAhead);
  return (
    <View style={[fixed.court, isFocused && (isLivePlay ? fixed.lit : fixed.dim)]}>
      <Picture
        name={isLivePlay ? 'row_play_live' : (COURTS[number % COURTS.length] ?? 'row_play_1')}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      {homePossession !== awayPossession && (
        <LinearGradient
          colors={PAINTS[leader]}
          locations={[0, 0.6, 1]}
          start={{ x: isAwayAhead ? 1 : 0, y: 0.5 }}
          end={{ x: isAwayAhead ? 0 : 1, y: 0.5 }}
          style={[fixed.paint, isAwayAhead && fixed.awayPaint, !isLivePlay && fixed.calm]}
        />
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
  court: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dim: { opacity: 0.7 },
  lit: { opacity: 0.88 },
  paint: { position: 'absolute', top: 0, bottom: 0, left: 0, width: '50%' },
  awayPaint: { left: '50%' },
  // The play that is running has the strongest colours.
  calm: { opacity: 0.6 },
  crowd: { position: 'absolute', top: 0, left: 0, width: '100%', height: '26%' },
  glow: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: 'rgb(255, 196, 84)',
    boxShadow: 'inset 0 0 16px 2px rgba(255, 176, 60, 0.75)',
  },
  mirrored: { transform: [{ scaleX: -1 }] },
});
