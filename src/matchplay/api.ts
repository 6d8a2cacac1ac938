import { type FlipPlace, post } from '../core';
import type { Id } from '../protocol';

/** The server answers within a second; after this long it will not. */
const PATIENCE = { timeout: 20_000 };

const routeOf = (place: FlipPlace) => {
  if ('academyId' in place) return `academy-training/${place.academyId}` as const;
  if ('trainingId' in place) return `training/${place.trainingId}` as const;
  return `matches/${place.matchId}/play/${place.playId}` as const;
};

/** The server alone decides whether the ball goes in. */
export const shoot = (place: FlipPlace) => post(`${routeOf(place)}/shoot`, undefined, PATIENCE);

export const help = (place: FlipPlace, userId: Id) => post(`${routeOf(place)}/help`, { userId }, PATIENCE);
