import { type Id, type Logo, MessageTypes, type Trophy } from '../../src/protocol';
import { postMessage } from '../chat/chatMessages';
import { clubById, membersOf, teamOf, type Club } from './clubs';
import type { Gets, PlayerRequest, Posts } from '../server/handlers';
import { isForbidden, isWellFormed } from '../core/names';
import { rankedPlayer } from '../core/people';
import { checkedShirt } from '../profile/profileDetails';
import { Failed, Refused } from '../server/refused';
import { clubToTakeOver } from './teamList';
import { moveTo } from './teamMoves';
import type { World } from '../world';

const RENAMES_A_SEASON = 2;
const TAKE_OVER_COST = 20;

function checkedName(world: World, name: unknown, own?: Id): string {
  if (typeof name !== 'string' || !isWellFormed(name, 30)) {
    throw new Refused('Please use letters, numbers and spaces only', 'name-forbidden-error');
  }
  if (isForbidden(name)) throw new Refused('Name cannot contain forbidden words', 'name-forbidden-error');
  const wanted = name.trim();
  const taken = [...world.clubs.values()].some(
    (club) => club.id !== own && club.name.toLowerCase() === wanted.toLowerCase(),
  );
  if (taken) throw new Refused('This name is already taken', 'name-taken-error');
  return wanted;
}

const LOGO_PARTS = ['shape', 'pattern', 'symbol', 'shapeColor', 'patternColor', 'symbolColor', 'outlineColor'] as const;

function checkedLogo(logo: Logo): Logo {
  if (!LOGO_PARTS.every((part) => Number.isInteger(logo[part]) && logo[part] > 0)) {
    throw new Failed(422, 'This is no logo');
  }
  return logo;
}

function ledClub({ world, player }: PlayerRequest, id = player.clubId): Club {
  const club = clubById(world, id);
  if (club.captainId !== player.id) throw new Refused('Only the captain can do this');
  return club;
}

const TROPHIES = ['League', 'Cup', 'Playoffs', 'Supercup', 'World Nations Cup'] as const;

/** The trophies of a past season, invented but always the same for a team. */
function trophiesOf({ id, national }: Club, season: number): Trophy[] {
  const types = national ? [5] : [1, 2, 3, 4];
  return types.flatMap((type): Trophy[] => {
    const place = ((id * 7 + season * 13 + type * 5) % 9) + 1;
    if (place > 3) return [];
    return [{ type, name: TROPHIES[type - 1] ?? '', place: place as 1 | 2 | 3, won: place === 1 }];
  });
}

const SEASONS_SHOWN = 12;

export const teamSettingsGets: Gets<
  'teams/:id/history' | 'teams/:id/hall-of-fame' | 'teams/:id/details' | 'teams/recommended-shirt'
> = {
  'teams/:id/history': ({ world, id }) => {
    const club = clubById(world, id);
    const seasons = Array.from({ length: SEASONS_SHOWN }, (_, index) => world.season.number - 1 - index);
    return {
      teamSeasons: seasons.map((seasonNumber) => ({ seasonNumber, trophies: trophiesOf(club, seasonNumber) })),
    };
  },
  'teams/:id/hall-of-fame': ({ world, id }) => {
    const club = clubById(world, id);
    const won = Array.from({ length: SEASONS_SHOWN }, (_, index) => trophiesOf(club, world.season.number - 1 - index))
      .flat()
      .filter(({ place }) => place === 1);
    const counts = new Map<number, Trophy>();
    won.forEach(({ type, name }) => counts.set(type, { type, name, count: (counts.get(type)?.count ?? 0) + 1 }));
    return {
      trophies: [...counts.values()],
      legendPlayers: membersOf(world, club)
        .sort((one, other) => other.careerPoints - one.careerPoints)
        .slice(0, 10)
        .map((person) => ({ points: person.careerPoints, user: rankedPlayer(person) })),
    };
  },
  'teams/:id/details': ({ world, id }) => ({
    teamNameChanges: { current: clubById(world, id).nameChanges, max: RENAMES_A_SEASON },
  }),
  'teams/recommended-shirt': ({ world, player }) => {
    const shirt = world.clubs.get(player.clubId)?.shirt;
    return shirt ? { shirt } : {};
  },
};

export const teamSettingsPosts: Posts<
  'teams/:id/details' | 'teams/recommended-shirt' | 'teams/take-over/validate' | 'teams/take-over'
> = {
  'teams/:id/details': (request, { name, minRequiredLevel, status, logo }) => {
    const { world, player } = request;
    const club = ledClub(request, request.id);
    if (name !== undefined && name !== club.name) {
      const wanted = checkedName(world, name, club.id);
      if (club.nameChanges >= RENAMES_A_SEASON) throw new Refused('The name can be changed twice a season');
      club.name = wanted;
      club.nameChanges += 1;
      postMessage(world, club, {
        type: MessageTypes.DETAILS_CHANGED,
        user: player,
        data: { type: 'name', teamName: wanted },
      });
    }
    if (logo) {
      club.logo = checkedLogo(logo);
      postMessage(world, club, { type: MessageTypes.DETAILS_CHANGED, user: player, data: { type: 'logo' } });
    }
    if (minRequiredLevel !== undefined) club.minRequiredLevel = Math.max(0, Math.trunc(Number(minRequiredLevel) || 0));
    if (status === 'open' || status === 'request') club.status = status;
    return {};
  },

  'teams/recommended-shirt': (request, { teamShirt }) => {
    const club = ledClub(request);
    club.shirt = checkedShirt(teamShirt);
    postMessage(request.world, club, {
      type: MessageTypes.KIT_CHANGED,
      user: request.player,
      data: { shirt: club.shirt },
    });
    return {};
  },

  'teams/take-over/validate': ({ world }, { name }) => {
    checkedName(world, name);
    return {};
  },

  'teams/take-over': ({ world, player }, { logo, name, status, minRequiredLevel }) => {
    const wanted = checkedName(world, name);
    const badge = checkedLogo(logo);
    if (player.gold < TAKE_OVER_COST) throw new Refused('Not enough gold', 'no-hard-currency');
    const club = clubToTakeOver(world, player);
    if (!club) throw new Refused('There is no team to take over at the moment');
    player.gold -= TAKE_OVER_COST;
    Object.assign(club, {
      name: wanted,
      logo: badge,
      status: status === 'request' ? 'request' : 'open',
      minRequiredLevel: Math.max(0, Math.trunc(Number(minRequiredLevel) || 0)),
      captainId: player.id,
    });
    moveTo(world, player, club);
    return { team: teamOf(world, club), hardCurrency: player.gold };
  },
};
