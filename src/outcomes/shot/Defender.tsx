import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { type LottieHandle, PictureMotion } from '../../ui';
import { DEFENDER_FRAMES, defenderAnimation } from './defenderAnimation';
import { SHOT_SPEED } from './pace';
import type { Spot } from './spots';

/** The opponent himself, who leaps for one of the spots as soon as the ball is thrown. */
export function Defender({ spot, isThrown }: { spot: Spot; isThrown: boolean }) {
  const player = useRef<LottieHandle>(null);

  useEffect(() => {
    if (isThrown) player.current?.play(...DEFENDER_FRAMES);
  }, [isThrown]);

  return (
    <Animated.View style={[fixed.whole, !isThrown && WATCHFUL]}>
      <PictureMotion
        ref={player}
        document={defenderAnimation(spot)}
        speed={SHOT_SPEED}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

/** He shifts his weight from one leg to the other. */
const WATCHFUL = {
  animationName: { from: { transform: [{ rotate: '-1.2deg' }] }, to: { transform: [{ rotate: '1.2deg' }] } },
  animationDuration: 700,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

const fixed = StyleSheet.create({
  // Between his feet.
  whole: { ...StyleSheet.absoluteFill, transformOrigin: ['50%', '68%', 0] },
});
