import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAppSelector } from '../../core';
import { LinearGradient, Picture, RowHighlight } from '../../ui';
import { useIsUserTeamAway, useSideColour } from '../sides';
import { LivePlayHighlight } from './LivePlayHighlight';
import { PlayRivals } from './PlayRivals';

interface PlayCourtProps {
  number: number;
  isFocused: boolean;
  isLivePlay: boolean;
  isPlayClosed: boolean;
}

const COLOURS = { blue: '0, 132, 255', red: '236, 16, 8' } as const;
/**
 * How bright the teams' lights are at the row's ends and in its middle, and the players between them. The court of a focused play
 * lets the highlight below it through.
 */
const LIGHTS = {
  waiting: { ends: 0.46, middle: 0.04, players: 0.6, court: 1 },
  closed: { ends: 0.5, middle: 0.06, players: 0.6, court: 0.8 },
  focused: { ends: 0.8, middle: 0.1, players: 1, court: 0.2 },
  live: { ends: 0.8, middle: 0.3, players: 1, court: 0.8 },
} as const;

/** Both teams' light, from the ends of the row inwards. */
function TeamLights({ ends, middle }: { ends: number; middle: number }) {
  const [home, away] = [COLOURS[useSideColour(false)], COLOURS[useSideColour(true)]];
  return (
    <LinearGradient
      colors={[
        `rgba(${home}, ${ends})`,
        `rgba(${home}, ${middle})`,
        `rgba(${away}, ${middle})`,
        `rgba(${away}, ${ends})`,
      ]}
      locations={[0.05, 0.5, 0.5, 0.95]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={fixed.lights}
    />
  );
}

/** The nearer a play is, the more lamps are on above its court. */
const useLamps = (number: number) =>
  useAppSelector(({ matchScreen }) => {
    const before = matchScreen.matchPlays.filter((play) => !play.finished && play.number < number).length;
    return Math.max(0.5, 1 - 0.11 * Math.max(0, before - 1));
  });

const stateOf = ({ isFocused, isLivePlay, isPlayClosed }: PlayCourtProps) => {
  if (isPlayClosed) return 'closed';
  if (isLivePlay) return 'live';
  return isFocused ? 'focused' : 'waiting';
};

/** Behind a play's row: two opponents wait in the dark, and meet before the crowd as soon as the play runs. */
export function PlayCourt(play: PlayCourtProps) {
  const { number, isFocused } = play;
  const isUserTeamAway = useIsUserTeamAway();
  const lamps = useLamps(number);
  const state = stateOf(play);
  const { ends, middle, players, court } = LIGHTS[state];
  const power = state === 'waiting' ? lamps : 1;
  return (
    <View style={fixed.court}>
      <View style={fixed.ground}>
        {isFocused && <RowHighlight />}
        <Picture
          name={state === 'live' ? 'row_play_live' : 'row_play_waiting'}
          resizeMode="cover"
          style={[fixed.whole, isUserTeamAway && fixed.mirrored, isFocused && { opacity: court }]}
        />
        <TeamLights ends={ends * power} middle={middle} />
        {state === 'live' && (
          <>
            <View style={fixed.flash} />
            <LivePlayHighlight />
            <Animated.View style={[fixed.glow, PULSE]} />
          </>
        )}
      </View>
      <PlayRivals number={number} hasButton={state !== 'waiting'} opacity={players * power} />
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
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  whole: { width: '100%', height: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
  lights: { position: 'absolute', top: 0, bottom: 0, left: '-5%', right: '-5%', transform: [{ skewX: '-13deg' }] },
  /** Where both lights collide. */
  flash: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '50%',
    width: 4,
    marginLeft: -2,
    backgroundColor: 'white',
    boxShadow: '0 0 14px 4px rgba(255, 232, 190, 0.8)',
    transform: [{ skewX: '-13deg' }],
  },
  glow: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: 'rgb(255, 196, 84)',
    boxShadow: 'inset 0 0 16px 2px rgba(255, 176, 60, 0.75)',
  },
});
