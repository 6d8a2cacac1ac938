import type { Track } from '../../components/PlayerSlidingTrack';
import { UPPER_PLACES } from '../courtPlace';

interface Slot {
  track: Track;
  /** The end of the court that the figure's distance is measured from. */
  end: 'left' | 'right';
  distance: number;
  /** How far the figure steps aside for the player. */
  step: number;
  /** Seen from both halves of the court: it changes over as the player does. */
  isShared?: true;
}

/** In the order of the places, the best first; all lengths as shares of the screen's width. */
export const SLOTS: readonly Slot[] = [
  { track: 3, end: 'right', distance: 0.33, step: 0.2 },
  { track: 1, end: 'right', distance: 0.47, step: 0.2 },
  { track: 3, end: 'right', distance: 0.61, step: 0.2 },
  { track: 1, end: 'right', distance: 0.75, step: 0.2 },
  { track: 3, end: 'left', distance: 0.88, step: 0.65, isShared: true },
  { track: 1, end: 'left', distance: 0.75, step: 0.2 },
  { track: 3, end: 'left', distance: 0.61, step: 0.2 },
  { track: 1, end: 'left', distance: 0.47, step: 0.2 },
  { track: 3, end: 'left', distance: 0.33, step: 0.2 },
];

/** Whoever is ahead of the player moves on, whoever is behind moves back; positive to the right. */
export const stepAside = ({ step, isShared }: Slot, place: number, playersPlace: number) => {
  const isBehind = place > playersPlace;
  if (isShared) return isBehind ? step : 0;
  if (place > UPPER_PLACES) return isBehind ? -step : 0;
  return isBehind ? 0 : step;
};
