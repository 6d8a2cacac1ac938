import { dispatch, toggleAppLoading } from '../core';
import { restoreSession } from './storedSession';

let search: Promise<void> | undefined;

/** Finds out whose game it is, which opens the first gate. A search that is under way is not begun again. */
export const findPlayer = () => {
  search ??= restoreSession().then(() => {
    search = undefined;
    dispatch(toggleAppLoading(false));
  });
  return search;
};
