import type { Account } from '../../src/protocol';
import { DAY } from './clock';
import type { World } from '../world';

export const SEASON_DAYS = 22;
const WINDOW_CYCLE = 11; // nine days closed, two days open
const WINDOW_OPENS = 9;

export const matchdayOf = ({ clock, season }: World) =>
  Math.min(SEASON_DAYS, Math.floor((clock.now() - season.startsAt) / DAY) + 1);

export const seasonEnd = ({ season }: World) => season.startsAt + SEASON_DAYS * DAY;

export function transferWindowOf({ clock, season }: World): Account['transferWindow'] {
  const cycle = Math.floor((clock.now() - season.startsAt) / (WINDOW_CYCLE * DAY));
  const startsAt = season.startsAt + cycle * WINDOW_CYCLE * DAY;
  const opensAt = startsAt + WINDOW_OPENS * DAY;
  return clock.now() < opensAt
    ? { status: 'closed', startsIn: clock.secondsTo(opensAt), endsIn: 0 }
    : { status: 'open', startsIn: 0, endsIn: clock.secondsTo(startsAt + WINDOW_CYCLE * DAY) };
}
