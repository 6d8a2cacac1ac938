import { completeGuidedFtueStep, dispatch, type GuidedFtueStep, readState, setFtueDeal } from '../../core';
import { setHomeScreenAcademyFinished } from '../../home';
import { type Id, OUTCOME_TYPES } from '../../protocol';
import {
  addAcademyPlayerPossession,
  setAcademyFlipAnimationStep,
  setAcademyOutcomeCards,
  setAcademyOutcomeInfo,
  toggleAcademyAnimationPause,
  toggleAcademyFinished,
} from '../academyScreen.slice';
import type { FlipTable } from '../cycle/FlipTable';

/** Outcomes that are explained to a new player when they first come up. */
const EXPLANATIONS: Partial<Record<number, GuidedFtueStep>> = {
  [OUTCOME_TYPES.OUTCOME_3X_SKILL]: 'outcomeSkillInfo',
  [OUTCOME_TYPES.OUTCOME_SHOOT]: 'outcomeShootInfo',
  [OUTCOME_TYPES.OUTCOME_SHIELD]: 'outcomeShieldInfo',
  [OUTCOME_TYPES.OUTCOME_HELP_A_PLAYER]: 'outcomeGiftsInfo',
  [OUTCOME_TYPES.OUTCOME_POSSESSION]: 'outcomePossessionInfo',
};

export const academyTable = (academyId: Id, reload: () => unknown): FlipTable => ({
  raceId: () => ({ academyId }),

  read: ({ academyScreen }) => academyScreen,
  setCards: setAcademyOutcomeCards,
  setOutcome: setAcademyOutcomeInfo,
  setStep: setAcademyFlipAnimationStep,

  isDisabled: () => false,
  isOver: ({ academyScreen }) => academyScreen.academy.finished === true,

  timeLeft: () => Infinity,

  addPossession: (possession) =>
    dispatch(addAcademyPlayerPossession({ userId: readState().userProfile.userId, possession })),
  onAnswer: ({ stadiumLevelUp = false, ftueDeal = 0 }) => {
    // The answer to the first deal may have been lost.
    if (ftueDeal > 0) dispatch(completeGuidedFtueStep('trainButtonHint'));
    dispatch(setFtueDeal(ftueDeal));
    if (stadiumLevelUp) dispatch(toggleAcademyFinished(true));
  },
  // Home was loaded before this answer and would lead the player back into the finished race.
  onLateAnswer: ({ stadiumLevelUp = false }) => {
    if (stadiumLevelUp) dispatch(setHomeScreenAcademyFinished(academyId));
  },
  reload,

  rest: 200,
  together: true,
  explain: async (outcome, visit) => {
    const step = EXPLANATIONS[outcome];
    if (!step || readState().guidedFtue.steps[step]) return false;
    dispatch(toggleAcademyAnimationPause(true));
    await visit.until(({ academyScreen }) => !academyScreen.animationPause);
    return true;
  },
});
