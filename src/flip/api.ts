import { type LuckyRaceId, post, prefetch, type RaceId, settledBy } from '../core';
import type { Id } from '../protocol';
import { WINS } from './wins';

const luckyRouteOf = (raceId: LuckyRaceId) =>
  'trainingId' in raceId
    ? (`training/${raceId.trainingId}` as const)
    : (`matches/${raceId.matchId}/play/${raceId.playId}` as const);

const routeOf = (raceId: RaceId) =>
  'academyId' in raceId ? (`academy-training/${raceId.academyId}` as const) : luckyRouteOf(raceId);

export const spinRouteOf = (raceId: RaceId) =>
  'academyId' in raceId ? (`academy-training/${raceId.academyId}` as const) : (`${luckyRouteOf(raceId)}/spin` as const);

/**
 * Loads the academy behind this screen while the player reads the result. A training or a match is not loaded ahead, since other
 * players change it all the time.
 */
const prepareReturn = async <Answer>(raceId: RaceId, answering: Promise<Answer>) => {
  const answer = await answering;
  if ('academyId' in raceId) prefetch(`academy-training/${raceId.academyId}`);
  return answer;
};

/** The server decides whether the ball goes in. */
export const shoot = (raceId: RaceId) => prepareReturn(raceId, settledBy(WINS.shot, post(`${routeOf(raceId)}/shoot`)));

export const pick = (raceId: LuckyRaceId, luckyPickChoice: number) =>
  settledBy(WINS.pick, post(`${luckyRouteOf(raceId)}/lucky-pick`, { luckyPickChoice }));

export const help = (raceId: RaceId, userId: Id) =>
  prepareReturn(raceId, settledBy(WINS.gift, post(`${routeOf(raceId)}/help`, { userId })));
