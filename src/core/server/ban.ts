import { toggleIsBanned } from '../slices/navigation';
import { dispatch } from '../state';

let trust = 60_000;
let trustedUntil = 0;

/** The server refuses the player everything: the ban's screen asks why. Where it has just found none, it would ask in a circle. */
export const suspectBan = () => {
  if (performance.now() > trustedUntil) dispatch(toggleIsBanned(true));
};

/** The server knows of no ban: what it refuses from now on is a failure like any other, for longer each time. */
export const clearBan = () => {
  trustedUntil = performance.now() + trust;
  trust *= 2;
  dispatch(toggleIsBanned(false));
};
