import { type ComponentType, memo } from 'react';
import Animated from 'react-native-reanimated';
import { useScale } from '../../core';
import { PlayerSlidingTrack, type Track } from '../components/PlayerSlidingTrack';
import { gliding } from './gliding';
import { UPPER_PLACES } from './SlidingCourt';
import { useSeats } from './useSeats';

/** The position of a figure on the court; all lengths are shares of the screen's width. */
export interface Slot {
  track: Track;
  /** The end from which the distance is measured. */
  end: 'left' | 'right';
  distance: number;
  /** How far the figure moves to make room for the player. */
  step: number;
  /** Visible from both halves of the court: it changes sides with the player. */
  isShared?: true;
}

/** Figures ahead of the player move forward, those behind him move back; positive is to the right. */
const stepAside = ({ step, isShared }: Slot, place: number, ownPlace: number) => {
  const isBehind = place > ownPlace;
  if (isShared) return isBehind ? step : 0;
  if (place > UPPER_PLACES) return isBehind ? -step : 0;
  return isBehind ? 0 : step;
};

interface Player {
  user: { id: number };
}

export interface FigureProps<Opponent> {
  player: Opponent;
  /** Set for a figure at the edge of the screen, which has no room beyond it. */
  edge?: 'left' | 'right';
}

interface SlotFigureProps<Opponent> {
  player: Opponent;
  slot: Slot;
  aside: number;
  figure: ComponentType<FigureProps<Opponent>>;
}

function SlotFigure<Opponent>({ slot, aside, figure: Figure, player }: SlotFigureProps<Opponent>) {
  const { viewportWidth } = useScale();
  const { track, end, distance, isShared } = slot;
  const outerEdge = aside ? 'left' : 'right';
  return (
    <PlayerSlidingTrack track={track}>
      <Animated.View
        style={[gliding, { [end]: distance * viewportWidth, transform: [{ translateX: aside * viewportWidth }] }]}
      >
        <Figure player={player} edge={isShared && outerEdge} />
      </Animated.View>
    </PlayerSlidingTrack>
  );
}

/** Most figures do not change while one of them moves. */
const StillSlotFigure = memo(SlotFigure) as typeof SlotFigure;

interface OpponentsProps<Opponent> {
  /** In the order of the places, the best first. */
  slots: readonly Slot[];
  opponents: readonly Opponent[];
  /** The opponent's place on this court. */
  placeOf: (opponent: Opponent) => number;
  ownPlace: number;
  figure: ComponentType<FigureProps<Opponent>>;
}

/** The other players on a court, with a gap for the player. */
export function Opponents<Opponent extends Player>({
  slots,
  opponents,
  placeOf,
  ownPlace,
  figure,
}: OpponentsProps<Opponent>) {
  // The same player may be there several times, and keys must be unique.
  const ids = opponents.map(({ user }, index) => {
    const copy = opponents.slice(0, index).filter((other) => other.user.id === user.id).length;
    return `${user.id}/${copy}`;
  });
  return useSeats(ids).map((id, seat) => {
    const rank = ids.indexOf(id);
    const player = opponents[rank];
    const slot = slots[rank];
    if (!player || !slot) return null;
    const aside = stepAside(slot, placeOf(player), ownPlace);
    return <StillSlotFigure key={seat} slot={slot} aside={aside} player={player} figure={figure} />;
  });
}
