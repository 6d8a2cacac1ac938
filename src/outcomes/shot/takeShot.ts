import {
  carryOut,
  dispatch,
  type FlipPlace,
  gainBalances,
  MAX_SHIELDS,
  readState,
  setNewTrainingId,
  setShootingOutcome,
  type ShootingOutcome,
  toggleAutoAttack,
  toggleFlipButtonEnabled,
} from '../../core';
import { countFlips } from '../../flip';
import { wonSince } from '../../frame';
import type { Shot } from '../../protocol';
import { shoot } from '../api';
import { setShootingSelectedDirection } from '../shootingScreen.slice';
import { tableOf } from '../tableOf';

/** Shown if the training or the play has ended meanwhile: the ball goes in, but wins nothing. */
const WORTHLESS: ShootingOutcome = {
  scored: true,
  reward: { type: 'skill', amount: 0 },
  addedPossession: 0,
  opponentShields: 0,
};

/** The name under which the account holds back the shot's reward until it has landed. */
export const SHOT = 'shot';

const store = ({ levelData, newTrainingId }: Shot) => {
  if (levelData?.levelUp) dispatch(toggleAutoAttack(false));
  if (newTrainingId) {
    dispatch(setNewTrainingId(newTrainingId));
    dispatch(toggleFlipButtonEnabled(false));
    dispatch(toggleAutoAttack(false));
  }
  dispatch(gainBalances({ name: SHOT, items: [{ levelData }] }));
};

const show = (outcome: ShootingOutcome, direction: number) => {
  dispatch(setShootingOutcome(outcome));
  dispatch(setShootingSelectedDirection(direction));
};

/** Without `shot` if the training or the play has ended. */
const outcomeOf = async (place: FlipPlace) => {
  const answer = await shoot(place);
  if (answer.success) return { success: true as const, shot: answer };
  return answer.type === 'wrong-play' ? { success: true as const } : answer;
};

/** Sends the shot and stores its outcome. Resolves to false if there is nothing to show. */
export const takeShot = async (place: FlipPlace, direction: number): Promise<boolean> => {
  const { userAccount } = readState();
  const done = await carryOut({
    name: `shot after flip ${countFlips()}`,
    request: () => outcomeOf(place),
    hasHappened: () => wonSince(userAccount).length > 0 || undefined,
    canRepeat: true,
  });
  // Either the shot has counted but its answer was lost, or the player has already been told about the failure.
  if (!done?.answer) return false;
  const { shot } = done.answer;
  if (!shot) {
    show(WORTHLESS, direction);
    return true;
  }
  const { scored, reward, addedPossession, opponentShields, opponentMaxShields = MAX_SHIELDS } = shot;
  store(shot);
  show({ scored, reward, addedPossession, opponentShields, opponentMaxShields }, direction);
  if (scored) {
    dispatch(tableOf(place).setStep(4));
    dispatch(toggleFlipButtonEnabled(false));
  }
  return true;
};
