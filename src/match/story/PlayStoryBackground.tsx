import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LinearGradient, Picture, RowHighlight } from '../../ui';
import { useSideColour } from '../sides';

const DARK = 'rgba(41, 42, 48, 0.9)';
const COLOURS = { blue: 'rgba(38, 90, 149, 0.9)', red: 'rgba(150, 38, 39, 0.9)' };

interface PlayStoryBackgroundProps {
  isAwayTeam: boolean;
  isUserPlay: boolean;
  children: ReactNode;
}

/** The hall behind the opponents' basket. The colour of the shooting side comes from its own edge, where the lamps do not reach. */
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
      <Picture name={`throws_hall_${side}`} resizeMode="cover" style={[fixed.hall, !isAwayTeam && fixed.turned]} />
      {isUserPlay && <RowHighlight />}
      {children}
    </LinearGradient>
  );
}

const fixed = StyleSheet.create({
  story: { flex: 1, width: '100%', flexDirection: 'row', alignItems: 'center' },
  mirrored: { flexDirection: 'row-reverse' },
  hall: { position: 'absolute', width: '100%', height: '100%' },
  turned: { transform: [{ scaleX: -1 }] },
});
