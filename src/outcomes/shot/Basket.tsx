import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAppSelector } from '../../core';
import { type LottieHandle, PictureMotion } from '../../ui';
import { BASKET_FRAMES, basketAnimation } from './basketAnimation';
import { SHOT_SPEED, timeOf } from './pace';
import { useSpecialSeasonShootingImages } from './useSpecialSeasonShootingImages';

const straight = { transform: [{ scaleY: 1 }] };

/** The post bends slightly when the ball arrives. */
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

/** The basket. Its animation starts together with the throw's, and shows the ball once it is in the net. */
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
  // Scales from the foot of the post.
  basket: { ...StyleSheet.absoluteFill, transformOrigin: ['50%', '58%', 0] },
});
