import type { Action } from '@reduxjs/toolkit';
import type { AnimatedItemType, FlipAnimationStep, FlipPlace, FlipState, OutcomeInfo } from '../../core';
import type { SpinPlayed } from '../../protocol';
import type { RootState } from '../../store';
import type { Visit } from './Visit';

/** What the academy, the trainings and the plays of a match do each in their own way; all else about a flip is the same. */
export interface FlipTable {
  /** Names the table to the server, and to the screens of jump shots and gifts. */
  place: () => FlipPlace;

  /** The part of the store that holds the flip, and the actions that write it. */
  read: (state: RootState) => FlipState;
  setCards: (cards: number[]) => Action;
  setOutcome: (outcome: OutcomeInfo | null) => Action;
  setStep: (step: FlipAnimationStep) => Action;

  /** Nobody may flip now: the button is grey. */
  isDisabled: (state: RootState) => boolean;
  /** Something else comes first, or the race is won: the button cannot be pressed, though it looks as ever. */
  isOver: (state: RootState) => boolean;

  /** The player's own gain reaches the ladder or the score when it has landed. */
  addPossession: (amount: number) => void;
  /** What an answer holds for this table alone. */
  onAnswer?: (answer: SpinPlayed) => void;
  /** The same once the player has left: what he looks at by then may depend on it. */
  onLateAnswer?: (answer: SpinPlayed) => void;
  /** Nobody knows whether the last flip has counted: the screen asks the server. */
  reload: () => void;

  /** Milliseconds for which a reward is seen before it flies. */
  rest: number;
  /** Several rewards fly at the same time. */
  together?: boolean;
  /** The counter that possession flies to, if there are two. */
  possessionCounter?: () => AnimatedItemType;
  /** Holds the flip while a hint explains this outcome; false when there is nothing to explain. */
  explain?: (outcome: number, visit: Visit) => Promise<boolean>;
}
