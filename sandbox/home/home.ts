import { type HomeAcademy, type HomeMatch, type HomeTraining, TRAINING_TYPES } from '../../src/protocol';
import { ACADEMY_REWARDS } from '../flip/academyRace';
import { DAY } from '../core/clock';
import type { Gets } from '../server/handlers';
import { matchOf, sideOf, type MatchState } from '../match/matches';
import { hasLeftovers } from '../mvp/mvp';
import { tierOf } from '../mvp/mvpPoints';
import { namedTeamOf } from '../teams/clubs';
import type { Human } from '../core/people';
import { qualifierOf } from '../training/qualifier';
import { placeOf, type TrainingState } from '../training/trainings';
import type { World } from '../world';

const academiesOf = ({ academy }: Human): HomeAcademy[] =>
  academy.races.map(({ id, level, finished, collected }) => ({
    id,
    level,
    finished,
    collected,
    reward: ACADEMY_REWARDS[level],
  }));

/** Matches of the player's teams from four hours ago until tomorrow, and those with a reward; the earliest is first. */
const matchesFor = (world: World, human: Human): MatchState[] => {
  const now = world.clock.now();
  return [...world.matches.values()]
    .filter(
      (match) =>
        match.rewardsFor.has(human.id) ||
        (sideOf(match, human) && match.kickoff > now - DAY / 6 && match.kickoff < now + DAY),
    )
    .sort((one, other) => one.kickoff - other.kickoff);
};

/** Regular trainings, the event trainings that the player has entered, and finished ones with a reward to collect. */
function trainingsFor(world: World, human: Human): TrainingState[] {
  const trainings = [...world.trainings.values()].filter(({ type, finished, entrants }) =>
    finished
      ? entrants.get(human.id)?.rewardWaiting
      : type === TRAINING_TYPES.REGULAR || (type === TRAINING_TYPES.EVENT && entrants.has(human.id)),
  );
  const needsQualifier =
    human.academy.level === 4 && !trainings.some(({ type, finished }) => type === TRAINING_TYPES.EVENT && !finished);
  return needsQualifier ? [...trainings, qualifierOf(world, human)] : trainings;
}

/** The game asks for the player's own qualifier without its id. */
const idOf = ({ id, type }: TrainingState) => (type === TRAINING_TYPES.QUALIFIER ? 0 : id);

/** The order on Home: running, then finished with a reward, then coming. */
const urgency = (startsAt: number, finished: boolean, now: number) =>
  finished ? 1 : startsAt <= now ? 0 : 2 + startsAt / now;

export const homeGets: Gets<'home'> = {
  home: ({ world, player }) => {
    const now = world.clock.now();
    const matches = matchesFor(world, player);
    const trainings = trainingsFor(world, player);
    const order = [
      ...matches.map(({ id, kickoff, finished }) => ({
        type: 'match' as const,
        id,
        at: urgency(kickoff, finished, now),
      })),
      ...trainings.map((training) => ({
        type: 'training' as const,
        id: idOf(training),
        at: urgency(training.startsAt, training.finished, now),
      })),
    ].sort((one, other) => one.at - other.at);

    return {
      matches: matches.map((match): HomeMatch => {
        const hasReward = match.rewardsFor.has(player.id);
        return { ...matchOf(world, match, player, namedTeamOf), hasReward, showRewardAlert: hasReward };
      }),
      trainings: trainings.map((training): HomeTraining => ({
        id: idOf(training),
        type: training.type,
        startAt: { datetime: world.clock.dateTime(training.startsAt) },
        finished: training.finished,
        hasReward: training.entrants.get(player.id)?.rewardWaiting ?? false,
        position: placeOf(training, player.id),
      })),
      displayOrder: order.map(({ type, id }) => ({ type, id })),
      ...(player.academy.level < 4 ? { academies: academiesOf(player) } : {}),
      hasCalendarRewards: player.academy.level === 4,
      hasMvpPass: player.mvp.pass,
      mvpAlerts: {
        newTier: tierOf(player.mvp.points) > player.mvp.tierSeen,
        hasUncollectedRankingsReward: player.mvp.prize !== undefined,
        uncollectedTierRewards: hasLeftovers(world, player),
      },
    };
  },
};
