import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, useTimeout } from '../../core';
import { hairline } from '../../ui';

const EXPIRY_TIME = 5000;

const FILLING = {
  animationName: { from: { transform: [{ scaleX: 0 }] }, to: { transform: [{ scaleX: 1 }] } },
  animationDuration: EXPIRY_TIME,
  animationTimingFunction: 'ease-in-out',
} as const;

/** Slowly fills the button around it; when it is full, that counts as a press. */
export function FillExpireTimerAnimation({ onExpire }: { onExpire: () => unknown }) {
  const styles = useStyles();
  useTimeout(onExpire, EXPIRY_TIME);
  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.fill, FILLING]} />
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  frame: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 6 * hairline,
    borderRadius: vspt(2),
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  fill: {
    flex: 1,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
    transformOrigin: 'left',
  },
}));
