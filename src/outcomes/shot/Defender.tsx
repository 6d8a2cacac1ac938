import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAppSelector } from '../../core';
import { type LottieHandle, PictureMotion, useEndless } from '../../ui';
import { DEFENDER_FRAMES, defenderAnimation, type DefenderName } from './defenderAnimation';
import { SHOT_SPEED } from './pace';
import type { Spot } from './spots';

interface DefenderProps {
  who: DefenderName;
  spot: Spot;
  isThrown: boolean;
  isScored: boolean;
}

/** The opponent, who jumps to one of the three spots when the ball is thrown, and stays if he has stopped it. */
export function Defender({ who, spot, isThrown, isScored }: DefenderProps) {
  const player = useRef<LottieHandle>(null);
  const isOver = useAppSelector(({ shootingScreen }) => shootingScreen.isAnimationFinished);

  const shifting = useEndless(SHIFTING);
  const hanging = useEndless(HANGING);

  useEffect(() => {
    if (isThrown) player.current?.play(...DEFENDER_FRAMES);
  }, [isThrown]);

  return (
    <Animated.View style={[fixed.whole, !isThrown && shifting, isOver && !isScored && hanging]}>
      <PictureMotion
        ref={player}
        document={defenderAnimation(who, spot, isScored)}
        speed={SHOT_SPEED}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

/** While he waits, he shifts his weight from leg to leg. */
const SHIFTING = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }], animationTimingFunction: 'ease-out' },
    '25%': { transform: [{ rotate: '-1.2deg' }], animationTimingFunction: 'ease-in-out' },
    '75%': { transform: [{ rotate: '1.2deg' }], animationTimingFunction: 'ease-in' },
    to: { transform: [{ rotate: '0deg' }] },
  },
  animationDuration: 1400,
} as const;

/** After a block he stays at the height of his leap. */
const HANGING = {
  animationName: { to: { transform: [{ translateY: -7 }] } },
  animationDuration: 900,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

const fixed = StyleSheet.create({
  // Turns about the point between his feet.
  whole: { ...StyleSheet.absoluteFill, transformOrigin: ['27%', '62%', 0] },
});
