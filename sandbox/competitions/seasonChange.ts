import { MissionTypes, UserEventTypes } from '../../src/protocol';
import { DAY } from '../core/clock';
import { createCompetitions, matchesOf, matchesOfSeason, winnerOf } from './fixtures';
import { addEvent } from '../home/inbox';
import { advanceMission } from '../events/missionProgress';
import { tierOf } from '../mvp/mvpPoints';
import type { Human } from '../core/people';
import { seasonEnd } from '../core/season';
import { badgeOf } from '../teams/clubs';
import type { World } from '../world';

const OLD_REWARDS_LAST = 3 * DAY;

/** Tells a player of each trophy that one of his teams has won, with its prize. */
function rewardTrophies(world: World, human: Human): void {
  for (const competition of world.competitions.values()) {
    const final = matchesOf(world, competition).find(({ round, thirdPlace }) => round === 4 && !thirdPlace);
    const team = final && world.clubs.get(winnerOf(final));
    if (!team?.members.has(human.id)) continue;
    advanceMission(world, human, MissionTypes.TROPHIES);
    addEvent(world, human, {
      type: UserEventTypes.COMPETITION_ENDED,
      competition: { type: competition.type, hasTrophy: true, position: 1, winner: true, round: 4 },
      rewards: [{ type: 'energy', amount: 100 }],
      team: badgeOf(team),
    });
  }
}

function beginAnew(world: World, human: Human): void {
  const { mvp } = human;
  const until = world.clock.now() + OLD_REWARDS_LAST;
  if (tierOf(mvp.points) > 0) {
    mvp.previous = { points: mvp.points, pass: mvp.pass, collected: mvp.collected, until };
  }
  if (mvp.qualified) {
    mvp.prize = { id: world.nextId('event'), giftType: 3, rewards: [{ type: 'energy', amount: 150 }] };
  }
  Object.assign(mvp, { points: 0, pass: false, perks: new Set(), collected: new Set(), tierSeen: 0, qualified: false });
  Object.assign(human, { maxShields: 3, shields: Math.min(3, human.shields) });
  human.leftTeams.clear();
  human.missions = { progress: new Map(), openedGifts: new Set() };
  human.advent.collected.clear();
  human.clovers = { tier: 1, earned: 0, collected: false };
}

/** Starts a new season after the last matchday: new competitions, and nobody has any points. */
export function changeSeasonWhenOver(world: World): boolean {
  const { season, clock } = world;
  const endsAt = seasonEnd(world);
  if (clock.now() < endsAt) return false;
  world.humans.forEach((human) => {
    rewardTrophies(world, human);
    beginAnew(world, human);
  });
  world.lastSeasons = [matchesOfSeason(world), ...world.lastSeasons].slice(0, 2);
  world.season = { number: season.number + 1, startsAt: endsAt };
  world.people.forEach((person) => (person.seasonPoints = 0));
  world.clubs.forEach((club) => (club.nameChanges = 0));
  world.competitions.clear();
  for (const [id, { rewardsFor }] of world.matches) if (rewardsFor.size === 0) world.matches.delete(id);
  createCompetitions(world);
  return true;
}
