import { Text } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { createStyles, shortNumber, useAppSelector, useScale } from '../../core';
import { COURT_AVATAR_WIDTH } from '../../emblems';
import type { RankedPlayer } from '../../protocol';

const RISE = cubicBezier(0.37, 2.05, 0.53, 0.76);

/** Tells over a player's head what he has just won. */
export function PossessionIncreasedAlert({ user }: { user: RankedPlayer }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const events = useAppSelector(({ trainingScreen }) => trainingScreen.possessionIncreasedEvents);
  return events.map(({ id, userId, possession }) =>
    userId === user.id ? (
      <Animated.View
        key={id}
        style={[
          styles.bubble,
          {
            animationName: { from: { transform: [{ translateY: vspt(28) }] } },
            animationDuration: 300,
            animationTimingFunction: RISE,
          },
        ]}
      >
        <Text numberOfLines={1} style={styles.name}>
          {user.playerUsername}
        </Text>
        <Text style={styles.gain}>{` +${shortNumber(possession)}`}</Text>
      </Animated.View>
    ) : null,
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  bubble: {
    position: 'absolute',
    top: vspt(7),
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    maxWidth: 2.5 * vspt(COURT_AVATAR_WIDTH),
    height: vspt(10),
    paddingHorizontal: hspt(8),
    borderRadius: vspt(5),
    backgroundColor: 'rgba(0, 168, 255, 0.8)',
    pointerEvents: 'none',
  },
  name: { ...text.p8small, flexShrink: 1 },
  gain: text.p8small,
}));
