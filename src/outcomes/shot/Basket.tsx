import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAppSelector } from '../../core';
import { type LottieHandle, PictureMotion } from '../../ui';
import { BASKET_FRAMES, basketAnimation } from './basketAnimation';
import { SHOT_SPEED, timeOf } from './pace';
import { useSpecialSeasonShootingImages } from './useSpecialSeasonShootingImages';

const straight = { transform: [{ scaleY: 1 }] };

/** The post gives way under the ball. */
const BEND = {
  animationName: {
    from: straight,
    '25%': { transform: [{ scaleY: 0.985 }] },
    '60%': { transform: [{ scaleY: 1.006 }] },
    to: straight,
  },
  animationDelay: timeOf(48),
  animationDuration: 350,
} as const;

/** Begins together with the throw, and takes the ball over when it is there. */
export function Basket() {
  const isHit = useAppSelector(
    ({ shootingScreen: { selectedDirection, shootingOutcome } }) =>
      selectedDirection > 0 && shootingOutcome?.scored === true,
  );
  const ballInHoop = useSpecialSeasonShootingImages('ball_in_hoop');
  const player = useRef<LottieHandle>(null);

  useEffect(() => {
    if (isHit) player.current?.play(...BASKET_FRAMES);
  }, [isHit]);

  return (
    <Animated.View style={[fixed.basket, isHit && BEND]}>
      <PictureMotion
        ref={player}
        document={basketAnimation(ballInHoop)}
        speed={SHOT_SPEED}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const fixed = StyleSheet.create({
  // The foot of the post.
  basket: { ...StyleSheet.absoluteFill, transformOrigin: ['50%', '58%', 0] },
});
