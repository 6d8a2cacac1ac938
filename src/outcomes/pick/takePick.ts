import {
  carryOut,
  dispatch,
  gainBalances,
  type LuckyPlace,
  readState,
  toggleAutoAttack,
  updateUserAccountItems,
} from '../../core';
import { countFlips, FLIP_GAINS, getOutcomeRewards, isRaceOver } from '../../flip';
import { wonSince } from '../../frame';
import { OUTCOME_TYPES } from '../../protocol';
import { pick } from '../api';
import { tableOf } from '../tableOf';
import type { Choice } from './choices';

/** The result of a choice: a function that shows it on the table, or whether the player may choose again. */
type PickResult = { show: () => void } | 'open' | 'over';

/** `onLate` is called if the choice turns out to have counted after the player was told that it has not. */
export const takePick = async (
  place: LuckyPlace,
  { outcome, card }: Choice,
  onLate?: () => void,
): Promise<PickResult> => {
  const table = tableOf(place);
  const { userAccount } = readState();
  let isOver = false;
  const done = await carryOut({
    name: `pick of ${outcome} after flip ${countFlips()}`,
    request: async () => {
      const answer = await pick(place, outcome);
      isOver = !answer.success && isRaceOver(answer);
      return answer;
    },
    hasHappened: () => wonSince(userAccount).length > 0 || undefined,
    canRepeat: true,
    onLate,
  });
  if (!done) return isOver ? 'over' : 'open';
  // The answer was lost: the outcome is unknown, but the balances include it.
  if (!done.answer) return 'over';
  const { reward, levelData, energyData, shieldsData, players, opponent } = done.answer;
  const items = { levelData, energyData, shieldsData };
  if (levelData?.levelUp) dispatch(toggleAutoAttack(false));

  const { outcomeInfo: flip } = table.read(readState());
  if (flip?.outcome !== OUTCOME_TYPES.OUTCOME_3X_CLOVER) {
    // The player has left the table: only his balances change.
    dispatch(updateUserAccountItems(items));
    return 'over';
  }
  const rewards = getOutcomeRewards({ reward, outcome, cost: flip.cost }, readState().userAccount.shieldsData);
  dispatch(gainBalances({ name: FLIP_GAINS, items: [items] }));
  dispatch(table.setCards([card, card, card]));
  const picked = { outcome, rewards };
  const waiting = { ...flip, picked };
  dispatch(table.setOutcome(waiting));
  return {
    show: () => {
      if (table.read(readState()).outcomeInfo !== waiting) return;
      dispatch(
        table.setOutcome({
          ...flip,
          ...picked,
          players: players ?? flip.players,
          opponent: opponent ?? flip.opponent,
        }),
      );
    },
  };
};
