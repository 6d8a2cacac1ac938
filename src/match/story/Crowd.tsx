import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles } from '../../core';
import { DECIDING_SECONDS, FALL, JUMP } from './decidingThrow';

const EARLY = 8;
const LIGHTS = 44;

/** Scattered, but the same each time. */
const scatter = (index: number, step: number) => (index * step) % 1;

const flashAt = (seconds: number) => ({
  animationName: {
    from: { opacity: 0, transform: [{ scale: 0.2 }] },
    '25%': { opacity: 1, transform: [{ scale: 1 }] },
    to: { opacity: 0, transform: [{ scale: 0.4 }] },
  },
  animationDuration: 320,
  animationDelay: 1000 * seconds,
  animationFillMode: 'both' as const,
});

/** The cameras flash while he gets ready, hold still while the ball lies on the ring, and go off all at once for a basket. */
export function Crowd({ isScored }: { isScored: boolean }) {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.stands}>
      {Array.from({ length: isScored ? LIGHTS : EARLY }, (_, index) => {
        const share = index < EARLY ? (JUMP + 0.12) * scatter(index, 0.37) : FALL + 0.12 * scatter(index, 0.29);
        return (
          <Animated.View
            key={index}
            style={[
              styles.flash,
              { left: `${2 + 94 * scatter(index, 0.618)}%`, top: `${2 + 80 * scatter(index, 0.414)}%` },
              flashAt(DECIDING_SECONDS * share),
            ]}
          />
        );
      })}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  stands: { position: 'absolute', top: 0, right: -hspt(45), bottom: 0, left: -hspt(45), pointerEvents: 'none' },
  flash: {
    position: 'absolute',
    width: vspt(2),
    height: vspt(2),
    borderRadius: vspt(1),
    backgroundColor: 'white',
    boxShadow: `0 0 ${vspt(4)}px ${vspt(1.5)}px rgba(214, 232, 255, 0.9)`,
  },
}));
