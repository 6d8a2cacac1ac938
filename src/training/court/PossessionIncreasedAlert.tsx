import { Text, View } from 'react-native';
import Animated, { css, cubicBezier } from 'react-native-reanimated';
import { createStyles, shortNumber, useUnhurriedSelector } from '../../core';
import { COURT_AVATAR_WIDTH } from '../../emblems';
import type { RankedPlayer } from '../../protocol';

/** Shared by all alerts: each new CSS rule would make the browser restyle the page. */
const RISE = css.keyframes({ from: { transform: [{ translateY: '280%' }] } });
const rising = {
  animationName: RISE,
  animationDuration: 300,
  animationTimingFunction: cubicBezier(0.37, 2.05, 0.53, 0.76),
} as const;

interface PossessionIncreasedAlertProps {
  user: RankedPlayer;
  /** Set for a player at the edge of the screen. */
  edge?: 'left' | 'right';
}

/** Shows above a player what he has just won. */
export function PossessionIncreasedAlert({ user, edge }: PossessionIncreasedAlertProps) {
  const styles = useStyles();
  const gains = useUnhurriedSelector(
    ({ trainingScreen }) => trainingScreen.possessionIncreasedEvents.filter(({ userId }) => userId === user.id),
    user.id,
  );
  return gains.map(({ id, possession }) => (
    <Animated.View key={id} style={[styles.room, edge && styles[edge], rising]}>
      <View style={styles.bubble}>
        <Text numberOfLines={1} style={styles.name}>
          {user.playerUsername}
        </Text>
        <Text style={styles.gain}>{`+${shortNumber(possession)}`}</Text>
      </View>
    </Animated.View>
  ));
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  // Wider than the figure below it.
  room: {
    position: 'absolute',
    top: vspt(7),
    right: -0.75 * vspt(COURT_AVATAR_WIDTH),
    left: -0.75 * vspt(COURT_AVATAR_WIDTH),
    zIndex: 1,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  left: { right: -1.5 * vspt(COURT_AVATAR_WIDTH), left: hspt(4), alignItems: 'flex-start' },
  right: { right: hspt(4), left: -1.5 * vspt(COURT_AVATAR_WIDTH), alignItems: 'flex-end' },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    height: vspt(10),
    paddingHorizontal: hspt(8),
    borderRadius: vspt(5),
    backgroundColor: 'rgba(0, 168, 255, 0.8)',
  },
  name: { ...text.p8small, flexShrink: 1 },
  gain: { ...text.p8small, marginLeft: hspt(4) },
}));
