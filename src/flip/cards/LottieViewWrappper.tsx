import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { type LottieDocument, type LottieHandle, PictureMotion } from '../../ui';
import { CARDS_SPEED } from './deals';

interface LottieViewWrappperProps {
  animation: LottieDocument;
  animationRef: Ref<LottieHandle>;
  /** The faces, which lie over the backs. */
  isOutcomesAnimation?: boolean;
  speed?: number;
}

/** Plays one of the two card documents. */
export function LottieViewWrappper({
  animation,
  animationRef,
  isOutcomesAnimation = false,
  speed = CARDS_SPEED,
}: LottieViewWrappperProps) {
  return (
    <PictureMotion
      ref={animationRef}
      document={animation}
      speed={speed}
      style={isOutcomesAnimation ? StyleSheet.absoluteFill : fixed.whole}
    />
  );
}

const fixed = StyleSheet.create({ whole: { width: '100%', height: '100%' } });
