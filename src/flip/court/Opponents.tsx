import { type ComponentType, memo } from 'react';
import Animated from 'react-native-reanimated';
import { useScale } from '../../core';
import { PlayerSlidingTrack, type Track } from '../components/PlayerSlidingTrack';
import { gliding } from './gliding';
import { UPPER_PLACES } from './SlidingCourt';
import { useSeats } from './useSeats';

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

interface Player {
  user: { id: number };
}

export interface FigureProps<Opponent> {
  player: Opponent;
  /** The edge of the screen at which the figure stands, if it does: there is no room beyond it. */
  edge?: 'left' | 'right';
}

interface PlaceProps<Opponent> {
  player: Opponent;
  slot: Slot;
  aside: number;
  figure: ComponentType<FigureProps<Opponent>>;
}

function Place<Opponent>({ slot, aside, figure: Figure, player }: PlaceProps<Opponent>) {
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

/** On a crowded court somebody moves all the time, and most of the others do not. */
const StillPlace = memo(Place) as typeof Place;

interface OpponentsProps<Opponent> {
  /** In the order of the places, the best first. */
  slots: readonly Slot[];
  opponents: readonly Opponent[];
  /** On this court. */
  placeOf: (opponent: Opponent) => number;
  ownPlace: number;
  figure: ComponentType<FigureProps<Opponent>>;
}

/** The others on a court, who leave a gap for the player. */
export function Opponents<Opponent extends Player>({
  slots,
  opponents,
  placeOf,
  ownPlace,
  figure,
}: OpponentsProps<Opponent>) {
  // The same player may stand there several times.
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
    return <StillPlace key={seat} slot={slot} aside={aside} player={player} figure={figure} />;
  });
}
