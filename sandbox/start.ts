import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { controlServer } from './controlServer';
import { createWorld } from './createWorld';
import { ForcedAnswers } from './server/forced';
import { httpListener, type HttpContext } from './server/http';
import { lean } from './server/lean';
import { Log } from './server/log';
import { advanceWorld, keepTime } from './progress';
import { Realtime } from './server/socket';
import { StaticFiles } from './server/staticFiles';

export interface SandboxOptions {
  port?: number; // the first one to try; 0 takes any free one
  apiKey?: string;
  controls?: boolean;
  static?: string;
  seed?: number;
}

export interface Sandbox {
  port: number;
  controlsPort?: number;
  url: string;
  close: () => Promise<void>;
}

const LAST_TRY = 50;

/** Listens on this port or the next free one, for this machine only. */
async function listen(server: Server, port: number): Promise<number> {
  for (let tried = 0; ; tried++) {
    try {
      await new Promise<void>((resolve, reject) => {
        server.once('error', reject);
        server.listen(port === 0 ? 0 : port + tried, '127.0.0.1', () => {
          server.off('error', reject);
          resolve();
        });
      });
      return (server.address() as AddressInfo).port;
    } catch (error) {
      const busy = error instanceof Error && 'code' in error && error.code === 'EADDRINUSE';
      if (!busy || tried === LAST_TRY) throw error;
    }
  }
}

export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const { port = 4100, seed = 1 } = options;
  const context: HttpContext = {
    world: createWorld(seed),
    apiKey: options.apiKey,
    forced: new ForcedAnswers(),
    log: new Log(),
    files: options.static ? new StaticFiles(options.static) : undefined,
    maintenance: false,
    lowestBuild: 0,
    lean: false,
  };
  const server = createServer(httpListener(context));
  const realtime = new Realtime(server, context);
  const newWorld = (nextSeed = seed) => {
    context.world = createWorld(nextSeed);
    advanceWorld(context.world);
    context.world.announce = (channel, event, data) =>
      realtime.announce(channel, event, context.lean ? lean(data) : data);
  };
  newWorld();
  const open = await listen(server, port);
  const controls = options.controls ? controlServer(context, realtime, newWorld) : undefined;
  const controlsPort = controls && (await listen(controls, port === 0 ? 0 : open + 1));
  const stopTime = keepTime(context);

  return {
    port: open,
    controlsPort,
    url: `http://localhost:${open}`,
    close: async () => {
      stopTime();
      controls?.close();
      controls?.closeAllConnections();
      const closed = realtime.close();
      server.closeAllConnections();
      await closed;
    },
  };
}
