import type { RootState } from '../../store';

type Guided = Pick<RootState, 'userAccount' | 'guidedFtue'>;

const isBeginner = ({ userAccount }: Guided) => userAccount.academyLevel === 1;

/** The player is asked to scroll the list. */
export const isScrollHintShown = (state: Guided) => isBeginner(state) && !state.guidedFtue.steps.scrollHint;

/** The player is asked to enter the first academy. */
export const isAcademyHintShown = (state: Guided) =>
  isBeginner(state) && state.guidedFtue.steps.scrollHint && !state.guidedFtue.steps.joinFirstAcademyHint;
