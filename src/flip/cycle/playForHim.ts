import { carryOut, dispatch, type FlipPlace, toggleAutoAttack, updateUserAccountItems } from '../../core';
import type { Candidate } from '../../protocol';
import { help, shoot } from '../api';
import { HELP_OUTCOMES, SHOT_OUTCOMES } from '../outcomes';
import { countFlips } from './spin';

/** He has not asked for it, and needs no error. */
const silently = { canRepeat: true, complain: () => undefined };

/**
 * A jump shot or a gift that the player has won, but has no time for before it is lost. Where he aims changes nothing; a gift goes to
 * who gets most of it. Resolves with the answer to a shot.
 */
export const playForHim = async (place: FlipPlace, outcome: number, candidates: readonly Candidate[] | null = []) => {
  const flip = countFlips();
  if (SHOT_OUTCOMES.includes(outcome)) {
    const shot = await carryOut({ name: `shot after flip ${flip}`, request: () => shoot(place), ...silently });
    if (!shot?.answer) return undefined;
    const { levelData } = shot.answer;
    if (levelData?.levelUp) dispatch(toggleAutoAttack(false));
    dispatch(updateUserAccountItems({ levelData }));
    return shot.answer;
  }
  const chosen = candidates?.find(({ jackpot }) => jackpot) ?? candidates?.[0];
  if (HELP_OUTCOMES.includes(outcome) && chosen) {
    const { id } = chosen.user;
    await carryOut({ name: `help ${id} after flip ${flip}`, request: () => help(place, id), ...silently });
  }
  return undefined;
};
