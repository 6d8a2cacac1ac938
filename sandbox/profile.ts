import type { Friend, PlayerHistory, PlayerSeason, Trophy } from '../src/protocol';
import { FRIENDS_INVITES } from './account';
import { changeEnergy, energyData } from './balances';
import { DAY } from './clock';
import { badgeOf } from './clubs';
import { friendsOf } from './friends';
import type { Gets, PlayerRequest, Posts } from './handlers';
import { squadUser, type Person } from './people';
import { Refused, found } from './refused';
import type { World } from './world';

const DELETION_TAKES = 14 * DAY;
const REPORTS_A_DAY = 3;

const personById = (world: World, id: number): Person => found(world.people.get(id), 'Player');

/** Seasons before this one are made up from the career's points, always the same for a player. */
function seasonsOf(world: World, person: Person): PlayerSeason[] {
  const club = world.clubs.get(person.clubId);
  if (!club) return [];
  const past = person.bot ? Math.min(8, Math.floor(person.careerPoints / 400)) : 0;
  return Array.from({ length: past + 1 }, (_, ago) => {
    const place = ((person.id + ago * 5) % 7) + 1;
    const trophies: Trophy[] = ago > 0 && place <= 3 ? [{ type: 1, name: 'League', place: place as 1 | 2 | 3 }] : [];
    const points = ago === 0 ? person.seasonPoints : Math.round(person.careerPoints / (past + 1));
    return { seasonNumber: world.season.number - ago, trophies, teams: [{ team: badgeOf(club), points }] };
  });
}

const deleteProcess = ({ world, player }: PlayerRequest) => ({ endsIn: world.clock.secondsTo(player.deletionAt) });

export const profileGets: Gets<'users/:id/history' | 'users/:id/career' | 'friends'> = {
  'users/:id/history': (request): PlayerHistory => {
    const { world, player } = request;
    const person = personById(world, request.id);
    const club = world.clubs.get(person.clubId);
    return {
      user: squadUser(person),
      ...(club ? { team: { id: club.id, name: club.name, logo: club.logo } } : {}),
      playerRole: club?.captainId === person.id ? 1 : 0,
      careerPoints: person.careerPoints,
      playerSeasons: seasonsOf(world, person),
      ...(person.id === player.id ? { userEvents: player.claims, deleteProcess: deleteProcess(request) } : {}),
    };
  },

  'users/:id/career': ({ world, id }) => {
    const seasons = seasonsOf(world, personById(world, id));
    const counts = new Map<string, Trophy>();
    for (const { type, name, place } of seasons.flatMap(({ trophies }) => trophies)) {
      const known = counts.get(name) ?? { type, name, count: 0, variants: [] };
      const variants = [...(known.variants ?? [])];
      const variant = variants.find((each) => each.place === place);
      if (variant) variant.total += 1;
      else variants.push({ type, ...(place ? { place } : {}), total: 1 });
      counts.set(name, { ...known, count: (known.count ?? 0) + 1, variants });
    }
    const performances = seasons.flatMap(({ teams }) => teams).sort((one, other) => other.points - one.points);
    return { trophies: [...counts.values()], topPerformances: performances.slice(0, 3) };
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
