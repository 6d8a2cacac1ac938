import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { COMMON_GRADIENT_COLORS, IMAGES, useIsUserTeam } from '../../core';
import { Picture } from '../../ui';

const BLUE = 'rgb(0,148,246)';
const RED = 'rgb(212,1,0)';
const DARK = 'rgb(27,28,36)';
const GREY = 'rgb(45,47,56)';

const HOME_IS_BLUE = [BLUE, DARK, GREY, RED] as const;
const HOME_IS_RED = [RED, GREY, DARK, BLUE] as const;

export interface MatchInfoBackgroundProps {
  didMatchStart: boolean;
  awayTeamId: number;
}

/** The plate behind two teams: in their colours as soon as they play. */
export function MatchInfoBackground({ didMatchStart, awayTeamId }: MatchInfoBackgroundProps) {
  const isUserTeamAway = useIsUserTeam(awayTeamId);
  if (!didMatchStart) {
    return (
      <LinearGradient {...COMMON_GRADIENT_COLORS} style={fixed.plate}>
        <Picture name={IMAGES.CARD_TEXTURE_BG} resizeMode="cover" style={fixed.whole} />
      </LinearGradient>
    );
  }
  return (
    <LinearGradient
      colors={isUserTeamAway ? HOME_IS_RED : HOME_IS_BLUE}
      locations={[0, 0.34, 0.66, 1]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={fixed.plate}
    >
      <Picture name={IMAGES.MATCH_INFO_SHADOW} resizeMode="stretch" style={fixed.whole} />
    </LinearGradient>
  );
}

const fixed = StyleSheet.create({
  plate: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  whole: { width: '100%', height: '100%' },
});
