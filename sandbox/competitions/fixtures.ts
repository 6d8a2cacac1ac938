import {
  CUP_TYPE,
  type Id,
  LEAGUE_TYPE,
  PLAYOFFS_TYPE,
  SUPERCUP_TYPE,
  WORLD_NATIONS_CUP_TYPE,
} from '../../src/protocol';
import { DAY, MINUTE } from '../core/clock';
import type { MatchState } from '../match/matches';
import { SEASON_DAYS } from '../core/season';
import type { World } from '../world';

export interface CompetitionState {
  id: Id;
  type: number;
  name: string;
  teamIds: Id[];
  kickoffAfter: number; // milliseconds after the matchday begins
  roundDays: number[]; // the matchday of each knock-out round
  firstRound: number; // the final is always round 4, so eight teams start in round 2
  groupDays: number[];
}

interface Pairing {
  homeId: Id;
  awayId: Id;
  matchday: number;
  round?: number;
  thirdPlace?: boolean;
  groups?: boolean;
}

function addMatch(world: World, competition: CompetitionState, pairing: Pairing): void {
  const id = world.nextId('match');
  const match: MatchState = {
    round: 0,
    thirdPlace: false,
    groups: false,
    ...pairing,
    id,
    competitionId: competition.id,
    competition: { type: competition.type, name: competition.name },
    kickoff: world.season.startsAt + (pairing.matchday - 1) * DAY + competition.kickoffAfter,
    homePoints: 0,
    awayPoints: 0,
    finished: false,
    endsLevel: false,
    plays: [],
    giftsTaken: new Set(),
    rewardsFor: new Set(),
  };
  world.matches.set(id, match);
}

export const matchesOf = (world: World, { id }: CompetitionState) =>
  [...world.matches.values()].filter(({ competitionId }) => competitionId === id);

/** Without those of former seasons that are kept for their rewards. */
export const matchesOfSeason = ({ matches, season }: World) =>
  [...matches.values()].filter(({ kickoff }) => kickoff >= season.startsAt);

/** Every team meets every other one: the first team stays in its place, the others move on by one place a round. */
function roundRobin(teamIds: Id[], round: number): [Id, Id][] {
  const [fixed, ...turning] = teamIds;
  const turned = turning.map((_, index) => turning[(index + round) % turning.length]);
  const seats = [fixed, ...turned];
  return Array.from({ length: teamIds.length / 2 }, (_, index): [Id, Id] => {
    const pair: [Id, Id] = [seats[index] ?? 0, seats[seats.length - 1 - index] ?? 0];
    return round % 2 === 0 ? pair : [pair[1], pair[0]];
  });
}

export const winnerOf = ({ homeId, awayId, homePoints, awayPoints }: MatchState) =>
  homePoints > awayPoints ? homeId : awayId;
export const loserOf = ({ homeId, awayId, homePoints, awayPoints }: MatchState) =>
  homePoints > awayPoints ? awayId : homeId;

function addRound(world: World, competition: CompetitionState, teamIds: Id[], index: number): void {
  const matchday = competition.roundDays[index];
  if (matchday === undefined) return;
  const round = competition.firstRound + index;
  for (let at = 0; at + 1 < teamIds.length; at += 2) {
    addMatch(world, competition, { homeId: teamIds[at] ?? 0, awayId: teamIds[at + 1] ?? 0, matchday, round });
  }
}

/** The two groups that play before the knock-out rounds. */
export const groupsOf = ({ teamIds }: CompetitionState) => [teamIds.slice(0, 4), teamIds.slice(4)];

export const matchesInGroup = (matches: MatchState[], teamIds: Id[] = []) =>
  matches.filter(({ groups, homeId }) => groups && teamIds.includes(homeId));

/** Creates the next knock-out round when the last one is over. */
export function advanceKnockouts(world: World): void {
  for (const competition of world.competitions.values()) {
    if (competition.roundDays.length === 0) continue;
    const matches = matchesOf(world, competition);
    if (matches.length === 0 || matches.some(({ finished }) => !finished)) continue;
    const knockouts = matches.filter(({ groups }) => !groups);
    if (knockouts.length === 0) {
      const [ones, others] = groupsOf(competition).map((teamIds) => tableOf(matchesInGroup(matches, teamIds)));
      const best = [ones?.[0], others?.[1], others?.[0], ones?.[1]];
      addRound(
        world,
        competition,
        best.flatMap((row) => row?.teamId ?? []),
        0,
      );
      continue;
    }
    const last = Math.max(...knockouts.map(({ round }) => round));
    if (last === 4) continue;
    const played = knockouts.filter(({ round }) => round === last);
    const index = last - competition.firstRound + 1;
    addRound(world, competition, played.map(winnerOf), index);
    const matchday = competition.roundDays[index];
    const [one, other] = played.map(loserOf);
    if (last === 3 && matchday && one && other) {
      addMatch(world, competition, { homeId: one, awayId: other, matchday, round: 4, thirdPlace: true });
    }
  }
}

interface TableRow {
  teamId: Id;
  wins: number;
  losses: number;
  points: number;
}

export function tableOf(matches: MatchState[]): TableRow[] {
  const rows = new Map<Id, TableRow>();
  const rowOf = (teamId: Id) => {
    const row = rows.get(teamId) ?? { teamId, wins: 0, losses: 0, points: 0 };
    rows.set(teamId, row);
    return row;
  };
  for (const match of matches) {
    const [home, away] = [rowOf(match.homeId), rowOf(match.awayId)];
    if (!match.finished) continue;
    home.points += match.homePoints;
    away.points += match.awayPoints;
    rowOf(winnerOf(match)).wins += 1;
    rowOf(loserOf(match)).losses += 1;
  }
  return [...rows.values()].sort((one, other) => other.wins - one.wins || other.points - one.points);
}

type Draft = Partial<CompetitionState> & Pick<CompetitionState, 'type' | 'name' | 'teamIds'>;

/** Creates a season: two leagues, cup, supercup and playoffs for the clubs, and a cup for the national teams. */
export function createCompetitions(world: World): void {
  const ids = (national: boolean) =>
    [...world.clubs.values()].flatMap((club) => (club.national === national ? club.id : []));
  const clubs = ids(false);
  const add = (draft: Draft): CompetitionState => {
    const id = world.nextId('competition');
    const competition = { kickoffAfter: 0, roundDays: [], firstRound: 1, groupDays: [], ...draft, id };
    world.competitions.set(id, competition);
    return competition;
  };

  for (const teamIds of [clubs.slice(0, 12), clubs.slice(12, 24)]) {
    const league = add({ type: LEAGUE_TYPE, name: 'League', teamIds });
    for (let day = 0; day < SEASON_DAYS; day++) {
      roundRobin(teamIds, day).forEach(([homeId, awayId]) =>
        addMatch(world, league, { homeId, awayId, matchday: day + 1 }),
      );
    }
  }
  const supercup = {
    type: SUPERCUP_TYPE,
    name: 'Supercup',
    teamIds: clubs.slice(4, 6),
    kickoffAfter: 75 * MINUTE,
  } as const;
  const cup = { type: CUP_TYPE, name: 'Cup', teamIds: clubs.slice(0, 16), kickoffAfter: 75 * MINUTE } as const;
  const nations = {
    type: WORLD_NATIONS_CUP_TYPE,
    name: 'World Nations Cup',
    teamIds: ids(true),
    kickoffAfter: 150 * MINUTE,
  } as const;
  for (const competition of [
    add({ ...supercup, firstRound: 4, roundDays: [2] }),
    add({ ...cup, roundDays: [6, 10, 14, 18] }),
    add({ ...nations, firstRound: 2, roundDays: [10, 15, 20] }),
  ]) {
    addRound(world, competition, world.random.shuffled(competition.teamIds), 0);
  }

  const playoffs = add({
    type: PLAYOFFS_TYPE,
    name: 'Playoffs',
    teamIds: clubs.filter((_, index) => index % 3 === 0),
    kickoffAfter: 75 * MINUTE,
    groupDays: [9, 12, 15],
    firstRound: 3,
    roundDays: [17, 19],
  });
  playoffs.groupDays.forEach((matchday, index) =>
    groupsOf(playoffs)
      .flatMap((teamIds) => roundRobin(teamIds, index))
      .forEach(([homeId, awayId]) =>
        addMatch(world, playoffs, { homeId, awayId, matchday, round: index + 1, groups: true }),
      ),
  );
}
