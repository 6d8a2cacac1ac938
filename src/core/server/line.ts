import { AxiosError, isAxiosError, isCancel } from 'axios';
import { getAppState, onAppStateChange } from '../../platform/appState';
import { onNetworkChange } from '../../platform/network';
import { http } from './httpClient';
import { createListeners } from '../listeners';
import { within } from '../utilities/wait';

/**
 * The line to the server. Phones change their network, in a lift or on the way from Wi-Fi to mobile data, and their old connections
 * die without a word. So what hangs there ends as soon as the game knows, and begins anew over new connections.
 */

/** Milliseconds that a request waits for the line to open, before the player is told. */
const LONGEST_WAIT = 5000;
/** In the background for longer, phones close connections without telling the game. */
const LONGEST_ABSENCE = 10_000;
/** A connection that has only stood still, as in a tunnel, goes on within this time: its answer still counts. */
const REST = 3000;

/** Whatever the server says to this small question proves that it can be reached. */
const QUESTION = 'user/ban-status';
/**
 * How many questions are asked at once, and for how many milliseconds; the last row is repeated. Those of the second row take all
 * the connections that are kept from before: whoever asks after them gets a new one.
 */
const ROUNDS = [
  [1, 500],
  [5, 1000],
  [1, 1000],
  [1, 2000],
] as const;

const renewal = createListeners();
const comeback = createListeners();
const waiting = createListeners();

/** The old connections are dead. */
export const onLineRenewed = renewal.subscribe;
/** The server can be reached again after a while without it. */
export const onLineBack = comeback.subscribe;
/** A request has been sent, or is still without an answer: called each second. */
export const onWaiting = waiting.subscribe;

/** The phone has no connection that the request could be sent over: nothing has happened. */
const noLine = () => new AxiosError('Network Error', AxiosError.ERR_NETWORK);

/** The request was sent, but its connection is dead. */
const lineDied = () => new AxiosError('Network Error', AxiosError.ERR_NETWORK, undefined, {});

/** The connection has broken, or there was none. A server that takes too long is something else. */
const isOfLine = (error: unknown) =>
  isAxiosError(error) &&
  !isCancel(error) &&
  !!error.request &&
  !error.response &&
  error.code !== AxiosError.ECONNABORTED;

const ask = (patience: number) =>
  http.get(QUESTION, { timeout: patience }).then(
    () => true,
    (error: unknown) => isAxiosError(error) && !!error.response,
  );

const search = async (isWanted: () => boolean) => {
  let found = () => {};
  const answer = new Promise<true>((resolve) => {
    found = () => resolve(true);
  });
  for (let round = 0; isWanted(); round++) {
    const [questions, pause] = ROUNDS[round] ?? ROUNDS[ROUNDS.length - 1]!;
    for (let i = 0; i < questions; i++) {
      // A single one may be answered late, on a slow line; several at once would take up all connections.
      void ask(questions > 1 ? pause : 4 * LONGEST_WAIT).then((isAnswered) => isAnswered && found());
    }
    if (await within(pause, answer)) return round > 0;
  }
  return false;
};

/** A connection has died without a word. As soon as the server can be reached over another one, all old ones count as dead. */
let isDoubtful = false;

export const doubtLine = () => {
  isDoubtful = true;
};

const endOldConnections = () => {
  isDoubtful = false;
  renewal.notify();
};

let searching: Promise<void> | undefined;
/** Numbers the searches: only the latest one counts. */
let searches = 0;

/** Nobody knows whether the server can be reached: all requests wait until it has answered a question. */
export const seekLine = () => {
  if (searching) return;
  const number = ++searches;
  const isLatest = () => number === searches;
  searching = search(isLatest).then((wasLost) => {
    if (!isLatest()) return;
    searching = undefined;
    if (isDoubtful) endOldConnections();
    if (wasLost) comeback.notify();
  });
};

/** For another player, whose first request finds out for itself. */
export const forgetSearch = () => {
  searches++;
  searching = undefined;
};

/** The connections from before are dead: what is under way there ends. */
export const renewLine = () => {
  endOldConnections();
  seekLine();
};

/** A new connection works. */
export const proveLine = () => {
  if (isDoubtful) renewLine();
};

type Request<Answer> = (signal: AbortSignal) => Promise<Answer>;

/**
 * Sends a request as soon as the line is open. If its connection turns out to be dead, it fails: at once, or after the rest that the
 * connection may still need.
 */
const send = async <Answer>(request: Request<Answer>, session: AbortSignal | undefined, rest: number) => {
  if (
    searching &&
    !(await within(
      LONGEST_WAIT,
      searching.then(() => true),
    ))
  )
    throw noLine();
  const sending = new AbortController();
  const abort = () => sending.abort();
  if (session?.aborted) abort();
  session?.addEventListener('abort', abort);
  let timer: ReturnType<typeof setTimeout> | undefined;
  let forget = () => {};
  const death = new Promise<never>((_, reject) => {
    const end = () => {
      reject(lineDied());
      abort();
    };
    forget = onLineRenewed(() => {
      timer ??= setTimeout(end, rest);
    });
  });
  waiting.notify();
  const watch = setInterval(waiting.notify, 1000);
  try {
    return await Promise.race([request(sending.signal), death]);
  } catch (error) {
    if (!timer && isOfLine(error)) seekLine();
    throw error;
  } finally {
    clearInterval(watch);
    clearTimeout(timer);
    session?.removeEventListener('abort', abort);
    forget();
  }
};

/** For a request that changes something: if it fails, it may have been carried out. `session` aborts it. */
export const sendOnce = <Answer>(request: Request<Answer>, session?: AbortSignal) => send(request, session, REST);

/** For a load: when its connection breaks it is sent once more. */
export const sendAgain = async <Answer>(request: Request<Answer>, session?: AbortSignal) => {
  try {
    return await send(request, session, 0);
  } catch (error) {
    if (!isOfLine(error)) throw error;
    return send(request, session, 0);
  }
};

/** Hears from the phone when its connections may be dead. */
export const followPhone = () => {
  onNetworkChange(renewLine);
  let leftAt = 0;
  onAppStateChange(() => {
    const isHere = getAppState() !== 'background';
    if (isHere && leftAt && Date.now() - leftAt > LONGEST_ABSENCE) renewLine();
    leftAt = isHere ? 0 : leftAt || Date.now();
  });
};
