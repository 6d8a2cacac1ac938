import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient, Picture, RowHighlight } from '../../ui';
import { useSideColour } from '../sides';

const DARK = 'rgba(41, 42, 48, 0.9)';
const COLOURS = { blue: 'rgba(38, 90, 149, 0.9)', red: 'rgba(150, 38, 39, 0.9)' };

interface PlayStoryBackgroundProps {
  isAwayTeam: boolean;
  isUserPlay: boolean;
  children: ReactNode;
}

/** The colour of the shooting side comes from its edge, over its half of the court. */
export function PlayStoryBackground({ isAwayTeam, isUserPlay, children }: PlayStoryBackgroundProps) {
  const side = useSideColour(isAwayTeam);
  return (
    <LinearGradient
      colors={[DARK, DARK, COLOURS[side]]}
      locations={[0, 0.5, 1]}
      start={{ x: isAwayTeam ? 0 : 1, y: 0.5 }}
      end={{ x: isAwayTeam ? 1 : 0, y: 0.5 }}
      style={[fixed.story, isAwayTeam && fixed.mirrored]}
    >
      {isUserPlay && <RowHighlight />}
      <View style={fixed.floor}>
        <Picture name={`row_play_${side}`} resizeMode="cover" style={[fixed.court, isAwayTeam && fixed.awayHalf]} />
      </View>
      {children}
    </LinearGradient>
  );
}

const fixed = StyleSheet.create({
  story: { flex: 1, width: '100%', flexDirection: 'row', alignItems: 'center' },
  floor: { ...StyleSheet.absoluteFill, overflow: 'hidden', opacity: 0.27, pointerEvents: 'none' },
  // Only the half with the shooters' own key.
  court: { width: '200%', height: '100%' },
  awayHalf: { left: '-100%' },
  mirrored: { flexDirection: 'row-reverse' },
});
