import type { Id } from '../src/protocol';
import type { AccountPatch, Commands, NamedState, SandboxLog, SignedIn } from './commands';
import { exchange } from './exchange';
import type { Force } from './server/forced';

export type { AccountPatch, NamedState, SandboxLog, SignedIn } from './commands';
export type { Force } from './server/forced';

/**
 * The handle of tests on a running sandbox:
 *
 *     const sandbox = controls(`http://127.0.0.1:${controlsPort}`);
 *     const { token, deviceId, login } = await sandbox.signIn('player', { energy: 3 });
 *     await sandbox.force('POST', 'teams/:id/join', { status: 500, times: 1 });
 */
export function controls(url: string) {
  async function command<Name extends keyof Commands>(name: Name, body: Commands[Name][0]): Promise<Commands[Name][1]> {
    const answer = await exchange(`${url}/${name}`, { body });
    if (answer.status !== 200) throw new Error(`Sandbox control "${name}": ${JSON.stringify(answer.body)}`);
    return answer.body as Commands[Name][1];
  }

  return {
    /** A new world, as after a start. All connections are cut, all forced answers are gone. */
    reset: (seed?: number) => command('reset', { seed }),
    /** A player in a named state, signed in on a device of its own unless one is named. */
    signIn: (state: NamedState, patch?: AccountPatch, deviceId?: string): Promise<SignedIn> =>
      command('signIn', { state, patch, deviceId }),
    patch: (player: Id, patch: AccountPatch) => command('patch', { player, patch }),

    /** What a route does from now on; `path` as in the table of routes ("teams/:id/join"), "*" for all. */
    force: (method: 'GET' | 'POST' | '*', path: string, force: Force) => command('force', { method, path, force }),
    clearForced: () => command('clearForced', {}),
    maintenance: (on: boolean) => command('maintenance', { on }),
    lowestBuild: (build: number) => command('lowestBuild', { build }),
    /** Answers and events leave out all that may be absent. */
    lean: (on = true) => command('lean', { on }),

    season: (number: number) => command('season', { number }),
    moveClock: (seconds: number) => command('moveClock', { seconds }),
    /** On to this day of the season, or of the next one. */
    matchday: (day: number) => command('matchday', { day }),
    /** Seconds that each round of a training and each play of a match last from now on, in those that run too. */
    pace: (pace: { round?: number; play?: number }) => command('pace', pace),
    /** The matches that run now will be level after their last play, if there are plays enough to catch up. */
    overtime: () => command('overtime', {}),
    /** Something bought in the web shop: a gold pack or the MVP pass. */
    purchase: (player: Id, bought: { packId?: Id; mvpPass?: boolean }) => command('purchase', { player, ...bought }),

    /** Server events on a channel, all in one turn; event names without prefix. */
    send: (channel: string, ...events: { event: string; data?: unknown }[]) => command('send', { channel, events }),
    /** What goes over the realtime connections arrives so many milliseconds after it was sent, in its order. */
    late: (ms: number) => command('late', { ms }),
    cut: (player?: Id) => command('cut', { player }),
    /** Sends new connections away with this `retry`; null lets them in again. */
    refuseConnections: (retry: boolean | 'later' | null) => command('refuseConnections', { retry }),
    holdReady: (hold: boolean) => command('holdReady', { hold }),

    log: (): Promise<SandboxLog> => command('log', {}),
    clearLog: () => command('clearLog', {}),
  };
}

export type Controls = ReturnType<typeof controls>;
