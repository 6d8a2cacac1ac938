import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LinearGradient, RowHighlight } from '../../ui';
import { useIsUserTeamAway } from '../sides';

const DARK = 'rgba(41, 42, 48, 0.9)';
const BLUE = 'rgba(38, 90, 149, 0.9)';
const RED = 'rgba(150, 38, 39, 0.9)';

export interface PlayStoryBackgroundProps {
  isAwayTeam: boolean;
  isUserPlay: boolean;
  children: ReactNode;
}

/** In the colour of the side that shoots, coming from its own edge. */
export function PlayStoryBackground({ isAwayTeam, isUserPlay, children }: PlayStoryBackgroundProps) {
  const isUserTeamAway = useIsUserTeamAway();
  return (
    <LinearGradient
      colors={[DARK, DARK, isAwayTeam === isUserTeamAway ? BLUE : RED]}
      locations={[0, 0.5, 1]}
      start={{ x: isAwayTeam ? 0 : 1, y: 0.5 }}
      end={{ x: isAwayTeam ? 1 : 0, y: 0.5 }}
      style={[fixed.story, isAwayTeam && fixed.mirrored]}
    >
      {isUserPlay && <RowHighlight />}
      {children}
    </LinearGradient>
  );
}

const fixed = StyleSheet.create({
  story: { flex: 1, width: '100%', flexDirection: 'row', alignItems: 'center' },
  mirrored: { flexDirection: 'row-reverse' },
});
