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

const LIGHTS = { blue: '0, 132, 255', red: '236, 16, 8' } as const;
/** How strong a team's light is at the row's end and in its middle. */
const STRENGTHS = { waiting: [0.36, 0], closed: [0.5, 0.06], focused: [0.8, 0.1], live: [0.8, 0.3] } as const;

/** Both teams' light, from the ends of the row inwards. */
function TeamLights({ strengths: [outside, inside] }: { strengths: readonly [number, number] }) {
  const [home, away] = [LIGHTS[useSideColour(false)], LIGHTS[useSideColour(true)]];
  return (
    <LinearGradient
      colors={[
        `rgba(${home}, ${outside})`,
        `rgba(${home}, ${inside})`,
        `rgba(${away}, ${inside})`,
        `rgba(${away}, ${outside})`,
      ]}
      locations={[0.05, 0.5, 0.5, 0.95]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={fixed.lights}
    />
  );
}

/** The nearer a play is, the more lamps are on above its court. */
const useShade = (number: number) =>
  useAppSelector(({ matchScreen }) => {
    const before = matchScreen.matchPlays.filter((play) => !play.finished && play.number < number).length;
    return Math.min(0.6, 0.12 * before);
  });

const lightOf = ({ isFocused, isLivePlay, isPlayClosed }: PlayCourtProps) => {
  if (isPlayClosed) return 'closed';
  if (isLivePlay) return 'live';
  return isFocused ? 'focused' : 'waiting';
};

/** Behind a play's row: two opponents wait in the dark, and meet before the crowd as soon as the play runs. */
export function PlayCourt(play: PlayCourtProps) {
  const { number, isFocused } = play;
  const isUserTeamAway = useIsUserTeamAway();
  const shade = useShade(number);
  const light = lightOf(play);
  return (
    <View style={fixed.court}>
      <View style={fixed.ground}>
        <Picture
          name={light === 'live' ? 'row_play_live' : 'row_play_waiting'}
          resizeMode="cover"
          style={[fixed.whole, isUserTeamAway && fixed.mirrored]}
        />
        {isFocused && <RowHighlight />}
        <TeamLights strengths={STRENGTHS[light]} />
        {light === 'live' && (
          <>
            <View style={fixed.flash} />
            <LivePlayHighlight />
            <Animated.View style={[fixed.glow, PULSE]} />
          </>
        )}
      </View>
      <PlayRivals number={number} light={light} />
      {light === 'waiting' && <View style={[fixed.shade, { opacity: shade }]} />}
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
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgb(8, 9, 17)' },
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
