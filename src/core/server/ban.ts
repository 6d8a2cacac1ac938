import { toggleIsBanned } from '../slices/navigation';
import { dispatch } from '../state';

let trust = 60_000;
let isTrusted = false;

/** The server refuses the player everything: the ban's screen asks why. Where it has just found none, it would ask in a circle. */
export const suspectBan = () => {
  if (!isTrusted) dispatch(toggleIsBanned(true));
};

/** The server knows of no ban: what it refuses from now on is a failure like any other, for longer each time. */
export const clearBan = () => {
  isTrusted = true;
  setTimeout(() => (isTrusted = false), trust);
  trust *= 2;
  dispatch(toggleIsBanned(false));
};
