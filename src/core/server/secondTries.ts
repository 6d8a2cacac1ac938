import { onPlayerChange } from './http';

/** Milliseconds for which the player does not know yet that it is done: for the first three he may still read that it has failed. */
const NOTICING = 8000;

/** What has just turned out to be done after the player was told to try again. */
const doneAfterAll = new Map<string, ReturnType<typeof setTimeout>>();
onPlayerChange(() => doneAfterAll.clear());

export const markDoneAfterAll = (name: string) =>
  void doneAfterAll.set(
    name,
    setTimeout(() => doneAfterAll.delete(name), NOTICING),
  );

/** Whoever tries again just after it has turned out to be done still means the same. The next press means another one. */
export const isSecondTry = (name: string) => {
  clearTimeout(doneAfterAll.get(name));
  return doneAfterAll.delete(name);
};
