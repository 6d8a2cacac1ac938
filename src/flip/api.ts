import { type FlipPlace, type LuckyPlace, post, prefetch, settledBy } from '../core';
import type { Id } from '../protocol';
import { WINS } from './wins';

const luckyRouteOf = (place: LuckyPlace) =>
  'trainingId' in place
    ? (`training/${place.trainingId}` as const)
    : (`matches/${place.matchId}/play/${place.playId}` as const);

const routeOf = (place: FlipPlace) =>
  'academyId' in place ? (`academy-training/${place.academyId}` as const) : luckyRouteOf(place);

export const spinRouteOf = (place: FlipPlace) =>
  'academyId' in place ? (`academy-training/${place.academyId}` as const) : (`${luckyRouteOf(place)}/spin` as const);

/**
 * Loads the academy behind this screen while the player reads the result. A training or a match is not loaded ahead, since other
 * players change it all the time.
 */
const prepareReturn = async <Answer>(place: FlipPlace, answering: Promise<Answer>) => {
  const answer = await answering;
  if ('academyId' in place) prefetch(`academy-training/${place.academyId}`);
  return answer;
};

/** The server decides whether the ball goes in. */
export const shoot = (place: FlipPlace) => prepareReturn(place, settledBy(WINS.shot, post(`${routeOf(place)}/shoot`)));

export const pick = (place: LuckyPlace, luckyPickChoice: number) =>
  settledBy(WINS.pick, post(`${luckyRouteOf(place)}/lucky-pick`, { luckyPickChoice }));

export const help = (place: FlipPlace, userId: Id) =>
  prepareReturn(place, settledBy(WINS.gift, post(`${routeOf(place)}/help`, { userId })));
