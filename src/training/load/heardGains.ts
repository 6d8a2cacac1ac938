import { inLadderOrder, withHeard } from '../../core';
import type { TrainingPlayer } from '../../protocol';
import type { TrainingScreen } from '../trainingScreen.slice';

export type Totals = ReadonlyMap<number, number>;

/** What everyone has as far as the game has heard, gains that are still in the air included. */
export const totalsOf = ({ trainingPlayers, possessionIncreasedEvents }: TrainingScreen): Totals => {
  const totals = new Map(trainingPlayers.map(({ user, possession }) => [user.id, possession]));
  for (const { userId, possession } of possessionIncreasedEvents) {
    const total = totals.get(userId);
    if (total !== undefined) totals.set(userId, total + possession);
  }
  return totals;
};

/** The ladder of an answer, which may lack what was heard since it was asked for. */
export const withHeardGains = (players: readonly TrainingPlayer[], asked: Totals, now: Totals) =>
  inLadderOrder(
    players.map((player) => {
      const total = now.get(player.user.id) ?? 0;
      const possession = withHeard(player.possession, asked.get(player.user.id) ?? total, total);
      return possession === player.possession ? player : { ...player, possession };
    }),
  );
