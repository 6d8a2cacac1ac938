import type { Id } from '../../src/protocol';
import { clubById, membersOf, type Club } from '../teams/clubs';
import type { MatchState, PlayState, SideState } from './matches';
import type { World } from '../world';

const PLAYS = 12;

/**
 * Names the main players of a team for a play. In every third play one is a real player, next to a computer player who
 * takes all shots if the real one flips no card. Computer players start with some possession.
 */
function createSide(world: World, club: Club, number: number): SideState {
  const { crowd: random } = world;
  const members = membersOf(world, club);
  const humans = members.filter(({ id }) => world.humans.get(id)?.academy.level === 4);
  const bots = random.shuffled(members.filter(({ bot }) => bot));
  const star = humans.length > 0 && number % 3 === 1 ? humans[Math.floor(number / 3) % humans.length] : undefined;
  const main = [...(star ? [star] : []), ...bots].slice(0, star ? 2 : random.whole(1, 2));
  const gains = new Map<Id, number>();
  for (const { id, bot } of [...main, ...bots.slice(2, 2 + random.whole(1, 4))]) {
    if (bot) gains.set(id, random.whole(2, 25));
  }
  return { teamId: club.id, main: main.map(({ id }) => id), gains };
}

export function addPlay(world: World, match: MatchState): PlayState {
  const number = match.plays.length + 1;
  const play: PlayState = {
    id: world.nextId('play'),
    number,
    endsAt: match.kickoff + number * world.pace.play,
    finished: false,
    home: createSide(world, clubById(world, match.homeId), number),
    away: createSide(world, clubById(world, match.awayId), number),
    throws: [],
    emojis: new Map(),
  };
  match.plays.push(play);
  return play;
}

export function playsOf(world: World, match: MatchState): PlayState[] {
  while (match.plays.length < PLAYS) addPlay(world, match);
  return match.plays;
}

/** Takes a player who leaves a club, and his possession, out of its coming matches. A team-mate replaces him. */
export function leaveComingPlays(world: World, club: Club, userId: Id): void {
  const now = world.clock.now();
  for (const match of world.matches.values()) {
    if (match.finished || match.kickoff <= now) continue;
    for (const play of match.plays) {
      for (const side of [play.home, play.away]) {
        if (side.teamId !== club.id) continue;
        side.gains.delete(userId);
        if (!side.main.includes(userId)) continue;
        const standIn = [...club.members].find((id) => !side.main.includes(id));
        side.main = side.main.flatMap((id) => (id !== userId ? id : (standIn ?? [])));
      }
    }
  }
}
