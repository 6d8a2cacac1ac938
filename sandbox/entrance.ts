import { randomUUID } from 'node:crypto';
import type { SignedIn } from './commands';
import { waitFor } from './moments';
import { readState, signIn } from './namedStates';
import type { World } from './world';

/** What a browser keeps of a signed-in player, by the game's own names. */
export const storedSession = ({ token, deviceId, login: { user, userTeamId } }: SignedIn) =>
  Object.entries({
    'secret:accessToken': token,
    'secret:deviceId': deviceId,
    userId: user.id,
    userName: user.playerUsername,
    firstName: user.first_name,
    userAvatar: JSON.stringify(user.avatar),
    userCountryFlag: user.flag,
    userTeamId,
    server: user.server,
    testCohort: user.testCohort,
    socialPlatform: 4,
    syncedWithFacebook: user.syncedWithFacebook,
  }).map(([key, value]) => [key, String(value ?? '')] as const);

/** Keeps a script from ending within its own texts. */
const inScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * Lets people into the game by its address: `/?player=ann&as=captain&at=playoffs`, the state of the player and the moment
 * to begin at, now if there is none. The answer is a page that signs the window's player in and goes on to the game.
 */
export function entrance(world: World, query: URLSearchParams): string {
  const { state, patch } = readState(query.get('as') ?? '');
  const at = query.get('at');
  const clubId = at ? waitFor(world, at) : undefined;

  const player = query.get('player') ?? '';
  const own = player && `${player}:`;
  const signedIn = signIn(world, state, randomUUID(), { clubId, ...patch });
  const stored = storedSession(signedIn).map(([key, value]) => [own + key, value]);
  return `<script>
    for (const [key, value] of ${inScript(stored)}) localStorage.setItem(key, value);
    location.replace(${inScript(`/?${new URLSearchParams({ player })}`)});
  </script>`;
}
