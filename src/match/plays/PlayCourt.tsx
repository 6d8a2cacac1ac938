import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles } from '../../core';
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
const EDGES = { blue: 'rgb(142, 190, 255)', red: 'rgb(255, 128, 116)' };

const PANEL = ['rgb(38, 46, 84)', 'rgb(25, 30, 58)', 'rgb(14, 17, 34)'] as const;

/** Both teams' light, from the ends of the row inwards. */
function TeamLights({ isLive }: { isLive: boolean }) {
  const [home, away] = [COLOURS[useSideColour(false)], COLOURS[useSideColour(true)]];
  const middle = isLive ? 0.3 : 0.1;
  return (
    <LinearGradient
      colors={[`rgba(${home}, 0.8)`, `rgba(${home}, ${middle})`, `rgba(${away}, ${middle})`, `rgba(${away}, 0.8)`]}
      locations={[0.05, 0.5, 0.5, 0.95]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={fixed.lights}
    />
  );
}

/** Half of the panel that carries the figures of a waiting play; its slanted end shines in the team's colour. */
function ScorePanel({ isAwayTeam }: { isAwayTeam: boolean }) {
  const styles = useStyles();
  const borderColor = EDGES[useSideColour(isAwayTeam)];
  return <LinearGradient colors={PANEL} style={[isAwayTeam ? styles.awayPanel : styles.homePanel, { borderColor }]} />;
}

/** Behind a play's row: an empty floor in both teams' colours, on which two opponents meet as soon as the play can be joined. */
export function PlayCourt({ number, isFocused, isLivePlay, isPlayClosed }: PlayCourtProps) {
  const isUserTeamAway = useIsUserTeamAway();
  const isLive = isLivePlay && !isPlayClosed;
  const isOpen = isLive || (isFocused && !isPlayClosed);
  return (
    <View style={fixed.court}>
      <View style={fixed.ground}>
        {isFocused && <RowHighlight />}
        <Picture
          name={isLive ? 'row_play_live' : 'row_play_waiting'}
          resizeMode="cover"
          style={[fixed.whole, isUserTeamAway && fixed.mirrored, isFocused && (isLive ? fixed.ownLive : fixed.own)]}
        />
        {isOpen ? (
          <TeamLights isLive={isLive} />
        ) : (
          <>
            <ScorePanel isAwayTeam={false} />
            <ScorePanel isAwayTeam />
          </>
        )}
        {isLive && (
          <>
            <View style={fixed.flash} />
            <LivePlayHighlight />
            <Animated.View style={[fixed.glow, PULSE]} />
          </>
        )}
      </View>
      {isOpen && <PlayRivals number={number} />}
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
  // The highlight below shows through.
  own: { opacity: 0.2 },
  ownLive: { opacity: 0.8 },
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

const useStyles = createStyles(({ hspt }) => {
  const panel = { position: 'absolute', top: 0, bottom: 0 } as const;
  return {
    homePanel: { ...panel, left: hspt(100), right: '40%', borderLeftWidth: 2, transform: [{ skewX: '-13deg' }] },
    awayPanel: { ...panel, right: hspt(100), left: '40%', borderRightWidth: 2, transform: [{ skewX: '13deg' }] },
  };
});
