import { type FlipPlace, post } from '../core';
import { FLIP_PATIENCE } from '../flip';
import type { Id } from '../protocol';

const routeOf = (place: FlipPlace) => {
  if ('academyId' in place) return `academy-training/${place.academyId}` as const;
  if ('trainingId' in place) return `training/${place.trainingId}` as const;
  return `matches/${place.matchId}/play/${place.playId}` as const;
};

/** The server alone decides whether the ball goes in. */
export const shoot = (place: FlipPlace) => post(`${routeOf(place)}/shoot`, undefined, FLIP_PATIENCE);

export const help = (place: FlipPlace, userId: Id) => post(`${routeOf(place)}/help`, { userId }, FLIP_PATIENCE);

export const toggleEmoji = (matchId: Id, playId: Id, emoji: number) =>
  post(`matches/${matchId}/play/${playId}/emoji`, { emoji });
