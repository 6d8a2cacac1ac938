import { type ReactNode, useState } from 'react';
import Animated from 'react-native-reanimated';
import { useScale } from '../../core';

/** The court is this many screens wide. */
const COURT_WIDTH = 2.5;

/** The last place on the better half of the court. */
export const UPPER_PLACES = 5;

interface SlidingCourtProps {
  /** The number of the court, if there are several: a change of court is not animated. */
  court?: number;
  /** The player's place on this court, from 1: it decides which half is visible. */
  place: number;
  /** Milliseconds from one half to the other. */
  duration: number;
  children: ReactNode;
}

/** Shows its children, a court's floor or figures, scrolled to the player's half. */
export function SlidingCourt({ court, place, duration, children }: SlidingCourtProps) {
  const { viewportWidth } = useScale();
  const [shown, setShown] = useState({ court, place, isNew: false });
  if (shown.court !== court || shown.place !== place) setShown({ court, place, isNew: shown.court !== court });
  const offset = place <= UPPER_PLACES ? (1 - COURT_WIDTH) * viewportWidth : 0;
  return (
    <Animated.View
      style={[
        sliding,
        {
          width: COURT_WIDTH * viewportWidth,
          transform: [{ translateX: offset }],
          transitionDuration: shown.isNew ? 0 : duration,
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}

const sliding = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  transitionProperty: 'transform',
  transitionTimingFunction: 'ease-in-out',
} as const;
