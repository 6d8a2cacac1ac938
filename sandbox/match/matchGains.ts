import { toMatch } from '../server/announcements';
import { playsOf } from './matchRosters';
import { sideOf, type MatchState, type PlayState } from './matches';
import { player, type Person } from '../core/people';
import type { World } from '../world';

/** Adds possession to a side of a play and announces it, to the player's own devices too. */
export function addToPlay(
  world: World,
  match: MatchState,
  play: PlayState,
  person: Person,
  possession: number,
  fromGift = false,
): void {
  const side = sideOf(match, person);
  if (!side) return;
  const { gains, teamId } = play[side];
  gains.set(person.id, (gains.get(person.id) ?? 0) + possession);
  toMatch(world, match.id, 'MatchPlayPossessionIncreased', {
    playId: play.id,
    teamId,
    possession,
    user: player(person),
    fromGift,
  });
}

/** Possession that was given away helps in the player's next match that is not over. */
export function giftPossession(world: World, person: Person, possession: number): void {
  const next = [...world.matches.values()]
    .filter((match) => !match.finished && sideOf(match, person))
    .sort((one, other) => one.kickoff - other.kickoff)[0];
  const play = next && playsOf(world, next).find(({ finished }) => !finished);
  if (next && play) addToPlay(world, next, play, person, possession, true);
}
