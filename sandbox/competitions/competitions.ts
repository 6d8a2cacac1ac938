import {
  type CompetitionEntry,
  type CompetitionMatch,
  type CompetitionTraining,
  LEAGUE_TYPE,
  type RankingTeam,
  type Round,
  TRAINING_TYPES,
  WORLD_NATIONS_CUP_TYPE,
} from '../../src/protocol';
import { DAY } from '../core/clock';
import { clubById, namedTeamOf } from '../teams/clubs';
import {
  groupsOf,
  loserOf,
  matchesInGroup,
  matchesOf,
  matchesOfSeason,
  tableOf,
  winnerOf,
  type CompetitionState,
} from './fixtures';
import type { Gets } from '../server/handlers';
import type { MatchState } from '../match/matches';
import type { Human } from '../core/people';
import { found } from '../server/refused';
import { matchdayOf } from '../core/season';
import { placeOf } from '../training/trainings';
import type { World } from '../world';

function rankingOf(world: World, matches: MatchState[]): RankingTeam[] {
  return tableOf(matches).map(({ teamId, wins, losses, points }, index) => {
    const played = Math.max(1, wins + losses);
    return {
      position: index + 1,
      team: namedTeamOf(clubById(world, teamId)),
      wins,
      losses,
      winPercent: Math.round((100 * wins) / played),
      avgPoints: Math.round(points / played),
    };
  });
}

/** The matches by round or by matchday. The match for third place comes after the final. */
function roundsOf(world: World, matches: MatchState[], numberOf: (match: MatchState) => number): Round[] {
  const rounds = new Map<number, MatchState[]>();
  matches.forEach((match) => rounds.set(numberOf(match), [...(rounds.get(numberOf(match)) ?? []), match]));
  return [...rounds]
    .sort(([one], [other]) => one - other)
    .map(([number, played]) => ({
      number,
      date: world.clock.day(played[0]?.kickoff ?? 0),
      matches: played
        .sort((one, other) => Number(one.thirdPlace) - Number(other.thirdPlace))
        .map((match) => competitionMatch(world, match)),
    }));
}

const competitionMatch = (world: World, match: MatchState): CompetitionMatch => ({
  id: match.id,
  homeTeamId: match.homeId,
  awayTeamId: match.awayId,
  available: match.finished || match.kickoff < world.clock.now() + DAY,
  finished: match.finished,
  homePoints: match.homePoints,
  awayPoints: match.awayPoints,
  startAt: { datetime: world.clock.dateTime(match.kickoff) },
  thirdPlaceMatch: match.thirdPlace,
});

const byRound = ({ round }: MatchState) => round;
const byMatchday = ({ matchday }: MatchState) => matchday;

/** How far a team has come in the knock-out rounds, in the client's words. */
function statusIn(matches: MatchState[], teamId: number): string {
  const own = matches.filter(({ homeId, awayId, groups }) => !groups && (homeId === teamId || awayId === teamId));
  const last = own.at(-1);
  if (!last) return 'not-qualified';
  if (!last.finished) return last.thirdPlace ? 'eliminated-round-3' : `qualified-round-${last.round}`;
  if (last.thirdPlace) return winnerOf(last) === teamId ? 'trophy-third-place' : 'eliminated-round-4';
  if (last.round === 4) return winnerOf(last) === teamId ? 'trophy-first-place' : 'trophy-second-place';
  return loserOf(last) === teamId ? `eliminated-round-${last.round}` : `qualified-round-${last.round + 1}`;
}

function entryOf(world: World, player: Human, competition: CompetitionState): CompetitionEntry {
  const { id, type, name, teamIds } = competition;
  const teamId = type === WORLD_NATIONS_CUP_TYPE ? player.nationalTeamId : player.clubId;
  const matches = matchesOf(world, competition);
  const takesPart = teamIds.includes(teamId);
  if (type === LEAGUE_TYPE) {
    const position = tableOf(matches).findIndex((row) => row.teamId === teamId) + 1;
    return { id, type, name, details: { status: 'qualified-round-1', position } };
  }
  if (!takesPart) return { id, type, name, details: { status: 'not-qualified' } };
  const first = matches[0];
  if (first && first.kickoff > world.clock.now()) {
    return { id, type, name, details: { status: 'eligible', date: world.clock.dateTime(first.kickoff) } };
  }
  const inGroups = matches.every(({ groups }) => groups) && matches.length > 0;
  if (inGroups) return { id, type, name, details: { status: 'qualified-round-1', stage: 'groups' } };
  const status = statusIn(matches, teamId);
  return { id, type, name, details: { status, ...(status === 'not-qualified' ? { stage: 'groups' } : {}) } };
}

function sessionsOf(world: World, player: Human): CompetitionTraining[] {
  const now = world.clock.now();
  return [...world.trainings.values()]
    .filter(
      ({ type, finished, entrants }) =>
        type !== TRAINING_TYPES.QUALIFIER &&
        (entrants.has(player.id) || (type === TRAINING_TYPES.REGULAR && !finished)),
    )
    .slice(-6)
    .map((training) => ({
      id: training.id,
      number: training.number,
      type: training.type,
      date: world.clock.dateTime(training.startsAt),
      startAt: { datetime: world.clock.dateTime(training.startsAt) },
      // The client tells "eligible" as still to begin, and anybody can enter a running training.
      status: training.startsAt <= now || training.entrants.has(player.id) ? 'qualified' : 'eligible',
      finished: training.finished,
      hasReward: training.entrants.get(player.id)?.rewardWaiting ?? false,
      position: placeOf(training, player.id),
    }));
}

const competitionById = (world: World, id: number) => found(world.competitions.get(id), 'Competition');

/** All clubs, ranked by their results in all competitions of this season and the two before. */
function overall(world: World): RankingTeam[] {
  return rankingOf(
    world,
    [...world.lastSeasons.flat(), ...matchesOfSeason(world)].filter(
      ({ homeId }) => world.clubs.get(homeId)?.national === false,
    ),
  );
}

function ofOwnCountry(world: World, player: Human): RankingTeam[] {
  const country = world.clubs.get(player.clubId)?.flag;
  const own = overall(world).filter(({ team }) => team.flag === country);
  return own.map((row, index) => ({ ...row, position: index + 1 }));
}

export const competitionGets: Gets<
  | 'competitions'
  | 'competitions/:id/rankings'
  | 'competitions/national-rankings'
  | 'competitions/global-rankings'
  | 'competitions/:id/matches'
> = {
  competitions: ({ world, player }) => {
    const ownLeague = ({ type, teamIds }: CompetitionState) => type !== LEAGUE_TYPE || teamIds.includes(player.clubId);
    const competitions = [...world.competitions.values()].filter(ownLeague);
    return {
      competitions: competitions.map((competition) => entryOf(world, player, competition)),
      trainings: sessionsOf(world, player),
    };
  },
  'competitions/:id/rankings': ({ world, id }) => ({
    rankings: rankingOf(world, matchesOf(world, competitionById(world, id))),
  }),
  'competitions/national-rankings': ({ world, player }) => ({ rankings: ofOwnCountry(world, player) }),
  'competitions/global-rankings': ({ world }) => ({ rankings: overall(world) }),
  'competitions/:id/matches': ({ world, player, id }) => {
    const competition = competitionById(world, id);
    const matches = matchesOf(world, competition);
    const teams = Object.fromEntries(
      competition.teamIds.map((teamId) => [String(teamId), namedTeamOf(clubById(world, teamId))]),
    );
    if (competition.type === LEAGUE_TYPE) return { teams, matchdays: roundsOf(world, matches, byMatchday) };
    const groups = groupsOf(competition);
    const groupMatches = matchesInGroup(
      matches,
      groups.find((teamIds) => teamIds.includes(player.clubId)) ?? groups[0],
    );
    const rounds = roundsOf(
      world,
      matches.filter(({ groups }) => !groups),
      byRound,
    );
    if (groupMatches.length === 0) return { teams, rounds };
    const played = competition.groupDays.filter((day) => day <= matchdayOf(world)).length;
    return {
      teams,
      rounds,
      groups: {
        currentRound: Math.max(1, played),
        rankings: rankingOf(world, groupMatches),
        rounds: roundsOf(world, groupMatches, byRound),
      },
    };
  },
};
