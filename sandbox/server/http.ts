import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http';
import { SUCCESS_UNSAID } from '../../src/protocol';
import { entrance } from '../entrance';
import type { ForcedAnswers } from './forced';
import type { OpenRequest } from './handlers';
import { lean } from './lean';
import type { Log } from './log';
import type { Human } from '../core/people';
import { advanceWorld } from '../progress';
import { Failed, Refused } from './refused';
import { banOf } from './rights';
import { findRoute, type Route } from '../routes';
import type { StaticFiles } from './staticFiles';
import { wait } from './wait';
import type { World } from '../world';

const LARGEST_BODY = 1_000_000;

export interface HttpContext {
  world: World; // replaced by a reset
  apiKey?: string;
  forced: ForcedAnswers;
  log: Log;
  files?: StaticFiles;
  maintenance: boolean;
  lowestBuild: number;
  lean: boolean; // leave out of answers and events everything that may be absent
}

interface Answer {
  status: number;
  body: unknown;
}

const CORS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, OPTIONS',
  'Access-Control-Allow-Headers': 'X-Client-Platform, X-Client-Version, X-Client-Build, Authorization, Content-Type',
  'Access-Control-Max-Age': '600',
};

async function readBody(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > LARGEST_BODY) throw new Failed(413, 'Body too large');
    chunks.push(chunk);
  }
  const text = Buffer.concat(chunks).toString('utf8');
  if (!text) return {};
  try {
    const body: unknown = JSON.parse(text);
    if (typeof body === 'object' && body !== null && !Array.isArray(body)) return body;
  } catch {
    // Answered as malformed, below.
  }
  throw new Failed(400, 'Malformed body');
}

const bearer = ({ headers }: IncomingMessage) => /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1];

function playerOf({ world }: HttpContext, request: IncomingMessage): Human | undefined {
  return world.humans.get(world.sessions.get(bearer(request) ?? '') ?? 0);
}

/** Of the answers to POSTs most say `success`, of those to GETs none. */
const saysSuccess = ({ method, name }: Route) => method === 'POST' && !(name in SUCCESS_UNSAID);

function handle(context: HttpContext, request: IncomingMessage, url: URL, body: unknown): Answer {
  const { world } = context;
  if (context.maintenance) return { status: 503, body: { message: 'Maintenance' } };
  if (Number(request.headers['x-client-build'] ?? Infinity) < context.lowestBuild) {
    return { status: 426, body: { message: 'Update required' } };
  }
  const match = findRoute(request.method ?? '', apiPath(url));
  if (!match) return { status: 404, body: { message: 'Unknown route' } };
  const { route, ids } = match;
  const withSuccess = (answer: object) => (saysSuccess(route) ? { success: true, ...answer } : answer);
  const open: OpenRequest = { world, query: url.searchParams, id: ids[0] ?? 0, secondId: ids[1] ?? 0 };
  advanceWorld(world);
  if (route.open) {
    const allowed = context.apiKey === undefined || bearer(request) === context.apiKey;
    return allowed
      ? { status: 200, body: withSuccess(route.handle(open, body)) }
      : { status: 401, body: { message: 'Wrong API key' } };
  }
  const player = playerOf(context, request);
  if (!player) return { status: 401, body: { message: 'Unauthenticated' } };
  if (banOf(world, player) && !['user/ban-status', 'user/logout'].includes(route.name)) {
    return { status: 403, body: { message: 'Banned' } };
  }
  player.lastSeen = world.clock.now();
  return { status: 200, body: withSuccess(route.handle({ ...open, player, token: bearer(request) ?? '' }, body)) };
}

/** Refusals and wrong requests have an answer of their own. Any other error is a fault of the sandbox. */
function answerTo(error: unknown): Answer {
  if (error instanceof Refused) {
    return { status: 200, body: { success: false, error: error.message, ...(error.type ? { type: error.type } : {}) } };
  }
  if (error instanceof Failed) return { status: error.status, body: { message: error.message } };
  console.error(error);
  return { status: 500, body: { message: 'Server fault' } };
}

function play(...asked: Parameters<typeof handle>): Answer {
  try {
    return handle(...asked);
  } catch (error) {
    return answerTo(error);
  }
}

const apiPath = ({ pathname }: URL) => pathname.replace(/^\/api\/+/, '');

/** The route's own answer or the one that a test wants. Without an answer, the connection breaks. */
async function work(
  context: HttpContext,
  request: IncomingMessage,
  url: URL,
  body: unknown,
): Promise<Answer | undefined> {
  const force = context.forced.take(request.method ?? '', apiPath(url));
  if (force?.delay) await wait(force.delay);
  const replaced = force && (force.status ?? force.body ?? force.refusal ?? force.drop) !== undefined;
  const answer = !replaced || force.played ? play(context, request, url, body) : undefined;
  if (force?.lateBy) await wait(force.lateBy);
  if (force?.drop) return undefined;
  if (answer && !replaced) return context.lean ? { ...answer, body: lean(answer.body) } : answer;
  const refusal = force?.refusal && { success: false, ...force.refusal };
  return { status: force?.status ?? 200, body: force?.body ?? refusal ?? {} };
}

async function answerApi(context: HttpContext, request: IncomingMessage, url: URL): Promise<Answer | undefined> {
  const player = playerOf(context, request)?.id ?? 0;
  const asked = { method: request.method ?? '', path: apiPath(url), player };
  let body: unknown;
  try {
    body = await readBody(request);
  } catch (error) {
    const answer = answerTo(error);
    context.log.request({ ...asked, body }).status = answer.status;
    return answer;
  }
  const logged = context.log.request({ ...asked, body });
  const answer = await work(context, request, url, body);
  logged.status = answer?.status ?? 0;
  return answer;
}

function send(response: ServerResponse, { status, body }: Answer): void {
  response.writeHead(status, {
    ...CORS,
    'Content-Type': 'application/json; charset=utf-8',
    'Cache-Control': 'no-store',
  });
  response.end(JSON.stringify(body));
}

function letIn({ world }: HttpContext, { searchParams }: URL, response: ServerResponse): void {
  try {
    const page = entrance(world, searchParams);
    response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' }).end(page);
  } catch (error) {
    send(response, answerTo(error));
  }
}

export function httpListener(context: HttpContext): RequestListener {
  return (request, response) => {
    // The client works out the server's time from this.
    response.setHeader('Date', new Date(context.world.clock.now()).toUTCString());
    const url = URL.parse(`http://sandbox${request.url ?? '/'}`);
    if (!url) {
      send(response, { status: 400, body: { message: 'Malformed address' } });
    } else if (request.method === 'OPTIONS') {
      response.writeHead(204, CORS).end();
    } else if (url.pathname.startsWith('/api/')) {
      void answerApi(context, request, url).then((answer) =>
        answer ? send(response, answer) : request.socket.destroy(),
      );
    } else if (context.maintenance && url.pathname === '/' && !request.headers.accept?.includes('text/html')) {
      send(response, { status: 503, body: { message: 'Maintenance' } });
    } else if (url.searchParams.has('as')) {
      letIn(context, url, response);
    } else if (context.files) {
      context.files.serve(url.pathname, response);
    } else {
      send(response, { status: 200, body: { success: true } });
    }
  };
}
