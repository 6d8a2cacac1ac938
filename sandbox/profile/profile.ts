import {
  CUP_TYPE,
  type Friend,
  LEAGUE_TYPE,
  MVP_COMPETITION_TYPE,
  type PlayerHistory,
  type PlayerSeason,
  PLAYOFFS_TYPE,
  SUPERCUP_TYPE,
  type Trophy,
} from '../../src/protocol';
import { FRIENDS_INVITES } from '../shell/account';
import { changeEnergy, energyData } from '../core/balances';
import { DAY } from '../core/clock';
import { eitherTeamOf, nameAndLogoOf } from '../teams/clubs';
import { friendsOf } from './friends';
import type { Gets, PlayerRequest, Posts } from '../server/handlers';
import { squadUser, type Person } from '../core/people';
import { Refused, found } from '../server/refused';
import type { World } from '../world';

const DELETION_TAKES = 14 * DAY;
const REPORTS_A_DAY = 3;

const personById = (world: World, id: number): Person => found(world.people.get(id), 'Player');

const COMPETITIONS = [
  { type: LEAGUE_TYPE, name: 'League' },
  { type: CUP_TYPE, name: 'Cup' },
  { type: PLAYOFFS_TYPE, name: 'Playoffs' },
  { type: SUPERCUP_TYPE, name: 'Supercup' },
] as const;
const MVP = { type: MVP_COMPETITION_TYPE, name: 'MVP' } as const;

/** An invented result, always the same for a player. The running season has none yet. */
const trophyOf = (person: Person, ago: number, { type, name }: (typeof COMPETITIONS)[number]): Trophy => {
  const place = ((person.id + ago * 5 + type * 3) % 7) + 1;
  return ago > 0 && place <= 3 ? { type, name, won: true, place: place as 1 | 2 | 3 } : { type, name, won: false };
};

/** A player's seasons. The points of past ones are invented from his career points. */
export function seasonsOf(world: World, person: Person): PlayerSeason[] {
  const club = world.clubs.get(person.clubId);
  if (!club) return [];
  const past = Math.min(8, Math.floor(person.careerPoints / 400));
  return Array.from({ length: past + 1 }, (_, ago) => {
    const trophies = COMPETITIONS.map((competition) => trophyOf(person, ago, competition));
    const points = ago === 0 ? person.seasonPoints : Math.round((person.careerPoints / (past + 1)) * (1.2 - ago / 20));
    return { seasonNumber: world.season.number - ago, trophies, teams: [{ team: eitherTeamOf(club), points }] };
  });
}

/** How often a player has won a trophy, in all and by place. */
function careerTrophy(seasons: PlayerSeason[], { type, name }: (typeof COMPETITIONS)[number]): Trophy {
  const places = seasons.flatMap(({ trophies }) => trophies.filter((each) => each.type === type && each.won));
  const variants = ([1, 2, 3] as const).map((place) => ({
    type,
    place,
    total: places.filter((each) => each.place === place).length,
  }));
  return { type, name, place: variants.find(({ total }) => total > 0)?.place ?? 1, count: places.length, variants };
}

const deleteProcess = ({ world, player }: PlayerRequest) => ({ endsIn: world.clock.secondsTo(player.deletionAt) });

export const profileGets: Gets<'users/:id/history' | 'users/:id/career' | 'friends'> = {
  'users/:id/history': (request): PlayerHistory => {
    const { world, player } = request;
    const person = personById(world, request.id);
    const club = world.clubs.get(person.clubId);
    return {
      user: squadUser(person),
      ...(club ? { team: nameAndLogoOf(club) } : {}),
      playerRole: club?.captainId === person.id ? 1 : 0,
      careerPoints: person.careerPoints,
      playerSeasons: seasonsOf(world, person),
      ...(person.id === player.id ? { userEvents: player.claims, deleteProcess: deleteProcess(request) } : {}),
    };
  },

  'users/:id/career': ({ world, id }) => {
    const person = personById(world, id);
    const seasons = seasonsOf(world, person);
    const mvps = person.careerPoints >= 2000 ? 1 : 0;
    const trophies = [
      ...COMPETITIONS.map((competition) => careerTrophy(seasons, competition)),
      { ...MVP, count: mvps, variants: [{ type: MVP.type, place: 1 as const, total: mvps }] },
    ];
    const performances = seasons.flatMap(({ teams }) => teams).sort((one, other) => other.points - one.points);
    return { trophies, topPerformances: performances.slice(0, 3) };
  },

  friends: ({ world, player }) => {
    const { clock, connections } = world;
    const rankings = [player, ...friendsOf(world, player)]
      .sort((one, other) => other.level - one.level)
      .map((person): Friend => {
        const club = world.clubs.get(person.clubId);
        return {
          user: squadUser(person),
          ...(club ? { team: { id: club.id, logo: club.logo } } : {}),
          lastSeen: connections.has(person.id) ? 0 : clock.secondsSince(person.lastSeen),
        };
      });
    return { rankings, friendsInvites: FRIENDS_INVITES };
  },
};

export const profilePosts: Posts<
  'user/schedule-delete-account' | 'user/cancel-delete-account' | 'reports' | 'user/user-gift' | 'user/app-rating'
> = {
  'user/schedule-delete-account': (request) => {
    request.player.deletionAt ||= request.world.clock.now() + DELETION_TAKES;
    return { deleteProcess: deleteProcess(request) };
  },
  'user/cancel-delete-account': (request) => {
    request.player.deletionAt = 0;
    return { deleteProcess: deleteProcess(request) };
  },
  reports: ({ world, player }) => {
    const now = world.clock.now();
    player.reports = player.reports.filter((at) => at > now - DAY);
    if (player.reports.length >= REPORTS_A_DAY) throw new Refused('You can send three reports a day');
    player.reports.push(now);
    return {};
  },
  'user/user-gift': ({ world, player }, { giftId }) => {
    const gift = player.ratingGift;
    if (gift?.id !== giftId || gift.taken) throw new Refused('There is nothing to collect');
    gift.taken = true;
    changeEnergy(world, player, gift.reward.amount);
    return { energyData: energyData(world, player) };
  },
  'user/app-rating': () => ({}),
};
