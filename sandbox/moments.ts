import type { Id } from '../src/protocol';
import { DAY, MINUTE } from './core/clock';
import { matchdayOf } from './core/season';
import { LUCKY_SEASON } from './events/luckySeason';
import { advanceWorld, moveToMatchday } from './progress';
import { Failed } from './server/refused';
import type { World } from './world';

interface Moment {
  from: number; // minutes after the first match of the day has begun
  until: number;
  matchday?: number;
  season?: number;
  competition?: number; // that few clubs play in
}

const MOMENTS: Record<string, Moment> = {
  match: { from: 0, until: 30 },
  lastPlay: { from: 34, until: 35 },
  lastRound: { from: 48, until: 49 }, // of the training
  playoffs: { from: 75, until: 105, matchday: 17, competition: 3 }, // the semi-finals
  lucky: { from: 0, until: 30, season: LUCKY_SEASON },
};

/** Moves everybody on to a moment of the season, unless it is there already; says which club a player has to be in. */
export function waitFor(world: World, name: string): Id | undefined {
  const { clock, season, matches } = world;
  const moment = MOMENTS[name];
  if (!moment) throw new Failed(404, `There are: ${Object.keys(MOMENTS).join(', ')}`);
  const today = matchdayOf(world);
  const minute = (clock.now() - season.startsAt - (today - 1) * DAY) / MINUTE;
  const { from, until, matchday = today } = moment;
  if (matchday !== today || minute < from || minute >= until) {
    moveToMatchday(world, moment.matchday ?? today + 1);
    clock.move(from * MINUTE);
    advanceWorld(world);
  }
  if (moment.season) world.season.number = moment.season;
  return [...matches.values()].find(
    ({ finished, kickoff, competition }) =>
      competition.type === moment.competition && !finished && kickoff <= clock.now(),
  )?.homeId;
}
