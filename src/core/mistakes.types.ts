import { getItem } from '../platform/storage';
import { get, stateWhenAsked } from './server';
import { updateUserAccountItems } from './slices';

/** This file only compiles if the compiler refuses these mistakes: each would cost players something, and few tests notice. */
export const MISTAKES = [
  // @ts-expect-error: without what has changed the gold, a purchase whose answer was lost cannot be recognised.
  () => updateUserAccountItems({ hardCurrency: 5 }),
  // @ts-expect-error: when a copy was asked for, nobody knows. An old list would undo what live events have told since.
  async () => stateWhenAsked({ ...(await get('home')) }),
  // @ts-expect-error: nothing was ever stored under this key.
  () => getItem('useName'),
];
