import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { useScale } from '../../core';
import { PlayerSlidingTrack, type Track } from '../components/PlayerSlidingTrack';
import { gliding } from './gliding';
import { UPPER_PLACES } from './SlidingCourt';

/** Where a figure stands on a court; all lengths as shares of the screen's width. */
export interface Slot {
  track: Track;
  /** The end of the court that the figure's distance is measured from. */
  end: 'left' | 'right';
  distance: number;
  /** How far the figure steps aside for the player. */
  step: number;
  /** Seen from both halves of the court: it changes over as the player does. */
  isShared?: true;
}

/** Whoever is ahead of the player moves on, whoever is behind moves back; positive to the right. */
const stepAside = ({ step, isShared }: Slot, place: number, ownPlace: number) => {
  const isBehind = place > ownPlace;
  if (isShared) return isBehind ? step : 0;
  if (place > UPPER_PLACES) return isBehind ? -step : 0;
  return isBehind ? 0 : step;
};

export interface OpponentsProps<Opponent> {
  /** In the order of the places, the best first. */
  slots: readonly Slot[];
  opponents: readonly Opponent[];
  /** On this court. */
  placeOf: (opponent: Opponent) => number;
  ownPlace: number;
  children: (opponent: Opponent) => ReactNode;
}

/** The others on a court, who leave a gap for the player. */
export function Opponents<Opponent extends { user: { id: number } }>({
  slots,
  opponents,
  placeOf,
  ownPlace,
  children,
}: OpponentsProps<Opponent>) {
  const { viewportWidth } = useScale();
  return opponents.map((opponent, index) => {
    const slot = slots[index];
    if (!slot) return null;
    const aside = stepAside(slot, placeOf(opponent), ownPlace);
    return (
      <PlayerSlidingTrack key={opponent.user.id} track={slot.track}>
        <Animated.View
          style={[
            gliding,
            { [slot.end]: slot.distance * viewportWidth, transform: [{ translateX: aside * viewportWidth }] },
          ]}
        >
          {children(opponent)}
        </Animated.View>
      </PlayerSlidingTrack>
    );
  });
}
