import { type FlipPlace, type LuckyPlace, post } from '../core';
import { FLIP_PATIENCE } from '../flip';
import type { Id } from '../protocol';

const luckyRouteOf = (place: LuckyPlace) =>
  'trainingId' in place
    ? (`training/${place.trainingId}` as const)
    : (`matches/${place.matchId}/play/${place.playId}` as const);

const routeOf = (place: FlipPlace) =>
  'academyId' in place ? (`academy-training/${place.academyId}` as const) : luckyRouteOf(place);

/** The server alone decides whether the ball goes in. */
export const shoot = (place: FlipPlace) => post(`${routeOf(place)}/shoot`, undefined, FLIP_PATIENCE);

export const pick = (place: LuckyPlace, luckyPickChoice: number) =>
  post(`${luckyRouteOf(place)}/lucky-pick`, { luckyPickChoice }, FLIP_PATIENCE);

export const help = (place: FlipPlace, userId: Id) => post(`${routeOf(place)}/help`, { userId }, FLIP_PATIENCE);

export const toggleEmoji = (matchId: Id, playId: Id, emoji: number) =>
  post(`matches/${matchId}/play/${playId}/emoji`, { emoji });
