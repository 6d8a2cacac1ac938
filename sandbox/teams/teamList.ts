import type { SearchFilters, TeamRow } from '../../src/protocol';
import { nameAndLogoOf, teamLevelOf, type Club } from './clubs';
import type { Gets } from '../server/handlers';
import { COUNTRIES } from '../core/names';
import { transferWindowOf } from '../core/season';
import type { Human } from '../core/people';
import type { World } from '../world';

/** The client shows the second number as "below" and the last one as "and above", so the last one stands twice. */
const FILTERS: SearchFilters = {
  1: [0, 10, 20, 20],
  2: [{ id: 0, name: 'Any', flag: '' }, ...COUNTRIES.map(({ id, name, flag }) => ({ id, name, flag }))],
  3: [0, 10, 20, 20],
  4: [0, 1, 2],
  5: [0, 5, 10, 20],
};

/** Whether a number is in the range at this position of a filter list. */
function inRange(value: number, boundaries: number[], position: number): boolean {
  const from = position === 1 ? 0 : (boundaries[position - 1] ?? 0);
  const last = position === boundaries.length - 1;
  return position === 0 || (value >= from && (last || value < (boundaries[position] ?? 0)));
}

function rowOf(world: World, club: Club): TeamRow {
  const friends = [...club.members].flatMap((id) => world.humans.get(id) ?? []).slice(0, 3);
  return {
    id: club.id,
    ...nameAndLogoOf(club),
    teamLevel: teamLevelOf(world, club),
    players: club.members.size,
    maxPlayers: club.maxPlayers,
    minRequiredLevel: club.minRequiredLevel,
    friends: friends.map(({ avatar }) => ({ avatar })),
  };
}

const clubsFor = (world: World, player: Human) =>
  [...world.clubs.values()].filter(({ id, national }) => !national && id !== player.clubId);

/** A club without a captain that the player can take over. */
export const clubToTakeOver = (world: World, player: Human) =>
  clubsFor(world, player).find(({ captainId, members, maxPlayers }) => captainId === 0 && members.size < maxPlayers);

export const teamListGets: Gets<'teams' | 'teams/search'> = {
  teams: ({ world, player }) => {
    const joinable = clubsFor(world, player).filter(
      ({ members, maxPlayers, minRequiredLevel }) => members.size < maxPlayers && minRequiredLevel <= player.level,
    );
    const shown = [
      ...joinable.filter(({ status }) => status === 'open').slice(0, 9),
      ...joinable.filter(({ status }) => status === 'request').slice(0, 3),
    ];
    return {
      teams: shown.map((club) => rowOf(world, club)),
      canTakeOverTeam: clubToTakeOver(world, player) !== undefined,
      transferWindow: transferWindowOf(world),
      searchFilters: FILTERS,
    };
  },

  'teams/search': ({ world, player, query }) => {
    const chosen = (name: string) => Number(query.get(name)) || 0;
    const country = COUNTRIES.find(({ id }) => id === chosen('teamCountry'));
    const name = (query.get('teamName') ?? '').trim().toLowerCase();
    const level = FILTERS[5][chosen('minimumPlayerLevel')] ?? 0;
    const status = [undefined, 'open', 'request'][chosen('status')];
    const found = clubsFor(world, player).filter(
      (club) =>
        inRange(teamLevelOf(world, club), FILTERS[1], chosen('teamLevel')) &&
        inRange(club.members.size, FILTERS[3], chosen('numberOfPlayers')) &&
        (!country || club.flag === country.flag) &&
        (!status || club.status === status) &&
        (level === 0 || club.minRequiredLevel >= level) &&
        club.name.toLowerCase().includes(name),
    );
    return { teams: found.map((club) => rowOf(world, club)) };
  },
};
