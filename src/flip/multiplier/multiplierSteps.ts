/** With an energy booster or in a running event, whatever the player's energy. */
export const MAX_MULTIPLIER_LIMIT = 50;

const STEPS = [1, 2, 3, 5, 10, 15, 25, 30, MAX_MULTIPLIER_LIMIT];

/** Up by one step, and from the maximum back to 1. */
export const nextMultiplier = (multiplier: number, maximum: number) =>
  (multiplier < maximum && STEPS.includes(multiplier) && STEPS[STEPS.indexOf(multiplier) + 1]) || 1;
