import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const STEP_NAMES = [
  'welcomeScreen',
  'scrollHint',
  'joinFirstAcademyHint',
  'joinSecondAcademyHint',
  'joinThirdAcademyHint',
  'firstAcademyObjective',
  'secondAcademyObjective',
  'thirdAcademyObjective',
  'fourthAcademyObjective',
  'trainButtonHint',
  'outcomeSkillInfo',
  'outcomePossessionInfo',
  'outcomeShootInfo',
  'outcomeShieldInfo',
  'outcomeGiftsInfo',
  'energyInfo',
] as const;

export type GuidedFtueStep = (typeof STEP_NAMES)[number];
export type GuidedFtueSteps = Record<GuidedFtueStep, boolean>;

const OBJECTIVES = ['firstAcademyObjective', 'secondAcademyObjective', 'thirdAcademyObjective'] as const;

/** The step that explains the race of this academy. */
export const objectiveOf = (academyLevel: number): GuidedFtueStep | undefined => OBJECTIVES[academyLevel - 1];

const everyStep = (done: boolean) =>
  Object.fromEntries(STEP_NAMES.map((name) => [name, done])) as Record<GuidedFtueStep, boolean>;

/** What a new player starts with: no hint shown yet. */
export const INITIAL_GUIDED_FTUE_STEPS = everyStep(false);

const guidedFtue = createSlice({
  name: 'guidedFtue',
  initialState: { steps: everyStep(true), ftueDeal: 0 },
  reducers: {
    completeGuidedFtueStep(state, { payload }: PayloadAction<GuidedFtueStep>) {
      if (payload in state.steps) state.steps[payload] = true;
    },
    /** Steps missing in a stored record count as done: an older version of the game wrote it. */
    syncGuidedFtue(state, { payload }: PayloadAction<Partial<GuidedFtueSteps>>) {
      state.steps = { ...everyStep(true), ...payload };
    },
    setFtueDeal(state, { payload }: PayloadAction<number>) {
      state.ftueDeal = payload;
    },
  },
});

export const guidedFtueReducer = guidedFtue.reducer;
export const { completeGuidedFtueStep, syncGuidedFtue, setFtueDeal } = guidedFtue.actions;
