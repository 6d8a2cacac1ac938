import type { Action } from '@reduxjs/toolkit';
import type { AnimatedItemType, FlipAnimationStep, FlipState, OutcomeInfo, RaceId } from '../../core';
import type { SpinPlayed } from '../../protocol';
import type { RootState } from '../../store';
import type { Visit } from './Visit';

/** The differences between the flips of the academy, the trainings and the matches. */
export interface FlipTable {
  /** Identifies the table to the server and to the screens of jump shots and gifts. */
  raceId: () => RaceId;

  /** The table's flip state in the store, with the actions that set it. */
  read: (state: RootState) => FlipState;
  setCards: (cards: number[]) => Action;
  setOutcome: (outcome: OutcomeInfo | null) => Action;
  setStep: (step: FlipAnimationStep) => Action;

  /** Flips are not allowed now: the button is grey. */
  isDisabled: (state: RootState) => boolean;
  /** The race is won, or something else comes first: presses are ignored, but the button looks normal. */
  isOver: (state: RootState) => boolean;

  /** In seconds, until nothing more can be won here; 0 if the player has left, Infinity if there is no end. */
  timeLeft: (state: RootState) => number;

  /** Adds the player's own possession to the ladder or the score, when it has landed. */
  addPossession: (amount: number) => void;
  /** Stores what only this table needs of an answer. */
  onAnswer?: (answer: SpinPlayed) => void;
  /** Called instead when the player has left the screen, or waits no more, before the answer came. */
  onLateAnswer?: (answer: SpinPlayed) => void;
  /** Called when the last flip may or may not have counted. */
  reload: () => void;

  /** Milliseconds for which a reward is shown before it flies. */
  rest: number;
  /** Several rewards fly at the same time. */
  together?: boolean;
  /** The counter that possession flies to, if there are two. */
  possessionCounter?: () => AnimatedItemType;
  /** Waits while a hint explains this outcome; resolves with false if there is nothing to explain. */
  explain?: (outcome: number, visit: Visit) => Promise<boolean>;
}
