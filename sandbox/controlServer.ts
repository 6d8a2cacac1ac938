import { randomUUID } from 'node:crypto';
import { createServer, type Server } from 'node:http';
import { json } from 'node:stream/consumers';
import { toUser } from './announcements';
import { changeEnergy } from './balances';
import { SECOND } from './clock';
import type { Commands } from './commands';
import type { HttpContext } from './http';
import { signIn } from './namedStates';
import { applyPatch } from './patches';
import { advanceWorld } from './progress';
import { found } from './refused';
import { GOLD_PACKS } from './shop';
import type { Realtime } from './socket';

type Handlers = { [Name in keyof Commands]: (body: Commands[Name][0]) => Commands[Name][1] };

/** The web shop has sold something: balances change, a notice waits, the player's devices are told to look. */
function purchase(context: HttpContext, { player, packId, mvpPass }: Commands['purchase'][0]): null {
  const { world } = context;
  const human = found(world.humans.get(player), 'Player');
  const pack = GOLD_PACKS.find(({ id }) => id === packId);
  const gifts = pack?.purchaseGiftsCount ?? 0;
  if (pack) human.gold += pack.amount;
  human.purchaseGifts += gifts;
  if (mvpPass) {
    human.mvp.pass = true;
    changeEnergy(world, human, 50);
  }
  human.notices.push({
    id: world.nextId('notice'),
    type: 5,
    details: {
      mvpPass: mvpPass ?? false,
      mvpPassExtraReward: mvpPass ? 50 : 0,
      rewards: [
        ...(pack ? [{ currency: 'hardCurrency' as const, amount: pack.amount }] : []),
        ...(gifts > 0 ? [{ currency: 'purchaseGift' as const, amount: gifts }] : []),
      ],
    },
  });
  toUser(world, player, 'WebshopEventCreated', undefined);
  return null;
}

function handlersFor(context: HttpContext, realtime: Realtime, newWorld: (seed?: number) => void): Handlers {
  const done = (_: void): null => null;
  return {
    reset: ({ seed }) => {
      realtime.cut();
      realtime.refusing = undefined;
      realtime.holdReady(false);
      context.forced.clear();
      context.log.clear();
      context.maintenance = false;
      context.lowestBuild = 0;
      newWorld(seed);
      return null;
    },
    signIn: ({ state, deviceId, patch }) => signIn(context.world, state, deviceId ?? randomUUID(), patch),
    patch: ({ player, patch }) =>
      done(applyPatch(context.world, found(context.world.humans.get(player), 'Player'), patch)),
    force: ({ method, path, force }) => done(context.forced.add(method, path, force)),
    clearForced: () => done(context.forced.clear()),
    maintenance: ({ on }) => {
      context.maintenance = on;
      return null;
    },
    lowestBuild: ({ build }) => {
      context.lowestBuild = build;
      return null;
    },
    season: ({ number }) => {
      context.world.season.number = number;
      return null;
    },
    moveClock: ({ seconds }) => {
      context.world.clock.move(seconds * SECOND);
      advanceWorld(context.world);
      return null;
    },
    purchase: (body) => purchase(context, body),
    send: ({ channel, events }) => {
      events.forEach(({ event, data }) => realtime.announce(channel, event, data));
      return null;
    },
    cut: ({ player }) => done(realtime.cut(player)),
    refuseConnections: ({ retry }) => {
      realtime.refusing = retry ?? undefined;
      return null;
    },
    holdReady: ({ hold }) => done(realtime.holdReady(hold)),
    log: () => ({ ...context.log.entries(), subscriptions: realtime.subscriptions() }),
    clearLog: () => done(context.log.clear()),
  };
}

/** Only JSON posts count: a web page that happens to be open in a browser on this machine cannot send them. */
export function controlServer(context: HttpContext, realtime: Realtime, newWorld: (seed?: number) => void): Server {
  const handlers = new Map(Object.entries(handlersFor(context, realtime, newWorld)));
  return createServer((request, response) => {
    const handler = handlers.get((request.url ?? '').slice(1)) as ((body: unknown) => unknown) | undefined;
    if (request.method !== 'POST' || request.headers['content-type'] !== 'application/json' || !handler) {
      response.writeHead(404).end('"Unknown control"');
      return;
    }
    json(request)
      .then((body) => response.end(JSON.stringify(handler(body))))
      .catch((error: unknown) => response.writeHead(400).end(JSON.stringify(String(error))));
  });
}
