import { randomUUID } from 'node:crypto';
import { createServer, type Server } from 'node:http';
import { json } from 'node:stream/consumers';
import type { Id } from '../src/protocol';
import { SECOND } from './core/clock';
import { setPace } from './pace';
import type { Commands } from './commands';
import type { HttpContext } from './server/http';
import { signIn } from './namedStates';
import { applyPatch } from './patches';
import { advanceWorld, moveToMatchday } from './progress';
import { found } from './server/refused';
import { mayJoin } from './server/rights';
import type { Realtime } from './server/socket';
import { sell } from './shop/webShop';

type Handlers = { [Name in keyof Commands]: (body: Commands[Name][0]) => Commands[Name][1] };

function handlersFor(context: HttpContext, realtime: Realtime, newWorld: (seed?: number) => void): Handlers {
  const playerById = (id: Id) => found(context.world.humans.get(id), 'Player');
  return {
    reset: ({ seed }) => {
      realtime.cut();
      realtime.refusing = undefined;
      realtime.holdReady(false);
      realtime.lateBy = 0;
      context.forced.clear();
      context.log.clear();
      context.maintenance = false;
      context.lowestBuild = 0;
      context.lean = false;
      newWorld(seed);
    },
    signIn: ({ state, deviceId, patch }) => signIn(context.world, state, deviceId ?? randomUUID(), patch),
    patch: ({ player, patch }) => applyPatch(context.world, playerById(player), patch),
    force: ({ method, path, force }) => context.forced.add(method, path, force),
    clearForced: () => context.forced.clear(),
    maintenance: ({ on }) => {
      context.maintenance = on;
    },
    lowestBuild: ({ build }) => {
      context.lowestBuild = build;
    },
    lean: ({ on }) => {
      context.lean = on;
    },
    season: ({ number }) => {
      context.world.season.number = number;
    },
    moveClock: ({ seconds }) => {
      context.world.clock.move(seconds * SECOND);
      advanceWorld(context.world);
    },
    matchday: ({ day }) => moveToMatchday(context.world, day),
    pace: (pace) => setPace(context.world, pace),
    overtime: () => {
      const { matches, clock } = context.world;
      matches.forEach((match) => (match.endsLevel = !match.finished && match.kickoff <= clock.now()));
    },
    purchase: ({ player, ...bought }) => sell(context.world, playerById(player), bought),
    send: ({ channel, events }) => {
      if (![...context.world.humans.keys()].some((id) => mayJoin(context.world, id, channel))) {
        throw new Error(`No player may hear "${channel}": write private-user.7, private-team.2, presence-match.1`);
      }
      events.forEach(({ event, data }) => realtime.announce(channel, event, data));
    },
    late: ({ ms }) => {
      realtime.lateBy = ms;
    },
    cut: ({ player }) => realtime.cut(player),
    refuseConnections: ({ retry }) => {
      realtime.refusing = retry ?? undefined;
    },
    holdReady: ({ hold }) => realtime.holdReady(hold),
    log: () => ({ ...context.log.entries(), subscriptions: realtime.subscriptions() }),
    clearLog: () => context.log.clear(),
  };
}

/** Accepts only JSON, which pages of other addresses cannot send: no page open on this machine can use the controls. */
export function controlServer(context: HttpContext, realtime: Realtime, newWorld: (seed?: number) => void): Server {
  const handlers = new Map(Object.entries(handlersFor(context, realtime, newWorld)));
  return createServer((request, response) => {
    const handler = handlers.get((request.url ?? '').slice(1)) as ((body: unknown) => unknown) | undefined;
    if (request.method !== 'POST' || request.headers['content-type'] !== 'application/json' || !handler) {
      response.writeHead(404).end('"Unknown control"');
      return;
    }
    json(request)
      .then((body) => response.end(JSON.stringify(handler(body) ?? null)))
      .catch((error: unknown) => response.writeHead(400).end(JSON.stringify(String(error))));
  });
}
