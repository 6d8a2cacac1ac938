import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { COMMON_GRADIENT_COLORS, createStyles, useIsUserTeam } from '../../core';
import { hairline, LinearGradient, Picture } from '../../ui';

const BLUE = 'rgb(0,148,246)';
const RED = 'rgb(212,1,0)';
const DARK = 'rgb(27,28,36)';
const GREY = 'rgb(45,47,56)';

const HOME_IS_BLUE = [BLUE, DARK, GREY, RED] as const;
const HOME_IS_RED = [RED, GREY, DARK, BLUE] as const;

interface MatchInfoBackgroundProps {
  didMatchStart: boolean;
  awayTeamId: number;
  /** Leaves room for content below it. */
  isSmall?: boolean;
  propStyles?: StyleProp<ViewStyle>;
}

/** The plate behind two teams, in their colours once the match has started. */
export function MatchInfoBackground({
  didMatchStart,
  awayTeamId,
  isSmall = false,
  propStyles,
}: MatchInfoBackgroundProps) {
  const styles = useStyles();
  const isUserTeamAway = useIsUserTeam(awayTeamId);
  return (
    <Animated.View style={[styles.plate, isSmall && styles.small, propStyles]}>
      {didMatchStart ? (
        <LinearGradient
          colors={isUserTeamAway ? HOME_IS_RED : HOME_IS_BLUE}
          locations={[0, 0.34, 0.66, 1]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={fixed.ground}
        >
          <Picture name="shadow_match_info" resizeMode="stretch" style={fixed.whole} />
        </LinearGradient>
      ) : (
        <LinearGradient {...COMMON_GRADIENT_COLORS} style={fixed.ground}>
          <Picture name="bg_card_texture" resizeMode="cover" style={fixed.whole} />
        </LinearGradient>
      )}
    </Animated.View>
  );
}

const fixed = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  whole: { width: '100%', height: '100%' },
});

const useStyles = createStyles(({ vspt }) => ({
  plate: {
    position: 'absolute',
    width: '100%',
    height: vspt(21),
    overflow: 'hidden',
    borderWidth: 2 * hairline,
    borderColor: 'black',
    borderRadius: vspt(3),
    transitionProperty: 'height',
    transitionDuration: 500,
  },
  small: { height: vspt(14) },
}));
