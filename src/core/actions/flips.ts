import type { Shot } from '../../protocol';
import { creator } from './creator';

export type ShootingOutcome = Pick<
  Shot,
  'scored' | 'reward' | 'addedPossession' | 'opponentShields' | 'opponentMaxShields'
>;

/** Written by the jump shot, cleared by the screen that sent the player there. */
export const setShootingOutcome = creator<ShootingOutcome | null>('shootingScreen/setShootingOutcome');

/** A flip or a shot has won the qualifier: the player goes on in this training. */
export const setNewTrainingId = creator<number>('trainingScreen/setNewTrainingId');
