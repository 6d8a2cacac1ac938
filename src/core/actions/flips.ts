import { createAction } from '@reduxjs/toolkit';
import type { Shot } from '../../protocol';

export type ShootingOutcome = Pick<
  Shot,
  'scored' | 'reward' | 'addedPossession' | 'opponentShields' | 'opponentMaxShields'
>;

/** Written by the jump shot, cleared by the screen that sent the player there. */
export const setShootingOutcome = createAction<ShootingOutcome | null>('shootingScreen/setShootingOutcome');

/** The player has won the qualifier and continues in this training. */
export const setNewTrainingId = createAction<number>('trainingScreen/setNewTrainingId');
