import { forgetWithPlayer, get } from './http';
import { toggleIsBanned } from '../slices/navigation';
import { dispatch } from '../state';
import { wait } from '../utilities/wait';

const BAN_STATUS = 'user/ban-status';
/** What was refused is told by then, though nobody knows yet whether the player is banned. */
const PATIENCE = 2000;
const FIRST_TRUST = 60_000;

let trust = FIRST_TRUST;
let trustedUntil = 0;
let looking: Promise<void> | undefined;

forgetWithPlayer(() => {
  trust = FIRST_TRUST;
  trustedUntil = 0;
});

/** The server knows of no ban: what it refuses from now on is a failure like any other, for longer each time. */
export const clearBan = () => {
  trustedUntil = performance.now() + trust;
  trust *= 2;
  dispatch(toggleIsBanned(false));
};

const look = async () => {
  const { banData } = await get(BAN_STATUS);
  if (banData) dispatch(toggleIsBanned(true));
  else clearBan();
};

/** The server has refused the player something. The game is closed to him only when it says that he is banned. */
export const suspectBan = async (refusedPath?: string) => {
  // The question itself would wait for its own answer.
  if (refusedPath === BAN_STATUS || performance.now() < trustedUntil) return;
  looking ??= look()
    .catch(() => undefined)
    .finally(() => (looking = undefined));
  await Promise.race([looking, wait(PATIENCE)]);
};
