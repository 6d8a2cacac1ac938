import axios, { type AxiosRequestConfig } from 'axios';
import type { GetAnswer, GetPath, PostAnswer, PostBody, PostPath, Refusal } from '../../protocol';
import { completeAnswer, completePost } from './completeAnswer';
import { isFresh } from './reloadViews';
import { askPatiently, forgetStreaks } from './patience';
import { withoutNulls } from '../utilities/complete';

/** A connection may die without a sign: later than this it has failed like any other that was lost. */
const PATIENCE = 15_000;

/** The one client of the game server; `setUpHttp` gives it its address and rules. */
export const http = axios.create({ timeout: PATIENCE, timeoutErrorMessage: 'Network Error' });

/** Ends with the player in whose name the requests are made. */
let presence = new AbortController();

/** Answers that are on their way to nobody yet, by what was asked. */
const early = new Map<string, { answer: Promise<unknown>; sentAt: number; posts: number }>();

const forgetters = new Set<() => void>([forgetStreaks, () => early.clear()]);

/** For what is kept of the present player beside the store. */
export const forgetWithPlayer = (forget: () => void) => void forgetters.add(forget);

/**
 * Every request from now on is made in the name of this token's player, or of nobody. What the last player has asked for ends
 * here: for anybody else its answer does not exist, neither as a success nor as a failure.
 */
export const setBearer = (token: string | null) => {
  presence.abort();
  presence = new AbortController();
  forgetters.forEach((forget) => forget());
  if (token) http.defaults.headers.common.Authorization = `Bearer ${token}`;
  else delete http.defaults.headers.common.Authorization;
};

/** For the requests before sign-in, which carry the application's key. */
export const withKey = (key: string): AxiosRequestConfig => ({ headers: { Authorization: `Bearer ${key}` } });

const ofPlayer = (config: AxiosRequestConfig = {}): AxiosRequestConfig =>
  config.headers?.Authorization ? config : { signal: presence.signal, ...config };

type Query = Record<string, string | number | undefined>;

const keyOf = (path: string, params: Query = {}) => path + JSON.stringify(params);

const isRefusal = (answer: unknown): answer is Refusal => (answer as Partial<Refusal> | null)?.success === false;

/** The server has answered a question, and said why it does not tell. */
export class RefusedLook extends Error {}

/** Nobody looks for what he has asked for in a refusal: to him the load has failed. */
const accepted = <Answer>(answer: Answer | Refusal) => {
  if (isRefusal(answer)) throw new RefusedLook(answer.error);
  return answer;
};

/** How many POSTs have ended, with or without an answer: what was asked for before the last one may be out of date. */
let posts = 0;
/** These change nothing that a player could look at. */
const WITHOUT_TRACE = /^(login|app-first-launch|reports|user\/(brontel-event|register-device-token|app-rating))$/;

const look = <Answer>(key: string, path: string, config: AxiosRequestConfig): Promise<Answer> =>
  askPatiently(key, posts, async () => {
    const before = posts;
    const { data } = await http.get<Answer>(path, config);
    // A POST that has ended meanwhile may have changed what the answer tells. It is asked for once more, not again and
    // again: who flips without a pause must still see what is new.
    return posts === before ? data : (await http.get<Answer>(path, config)).data;
  });

export const get = async <Path extends GetPath>(
  path: Path,
  params?: Query,
  config?: AxiosRequestConfig,
): Promise<GetAnswer<Path>> => {
  const key = keyOf(path, params);
  const sent = early.get(key);
  early.delete(key);
  if (sent && sent.posts === posts && isFresh(sent.sentAt)) return sent.answer as Promise<GetAnswer<Path>>;
  return completeAnswer(
    path,
    accepted(await look<GetAnswer<Path> | Refusal>(key, path, { ...ofPlayer(config), params })),
  );
};

/** Asks for what a view is about to ask for, so that the server answers while the view is being made. */
export const getAhead = (path: GetPath, params?: Query) => {
  const key = keyOf(path, params);
  const answer = get(path, params);
  const sent = { answer, sentAt: Date.now(), posts };
  early.set(key, sent);
  answer.catch(() => {
    // Who has taken it hears of the failure; who comes later asks anew.
    if (early.get(key) === sent) early.delete(key);
  });
};

/** How many posts had been answered when one was sent, by its answer. */
const answeredBefore = new WeakMap<object, number>();

/** Whether the lists in a POST's answer are up to date: they may be older than those of a POST that has ended meanwhile. */
export const isNewest = (answer: object) => answeredBefore.get(answer) === posts - 1;

/** A refusal is an answer like any other: look at `success` first. */
export const post = async <Path extends PostPath>(
  path: Path,
  ...[body, config]: PostBody<Path> extends void
    ? [body?: undefined, config?: AxiosRequestConfig]
    : [body: PostBody<Path>, config?: AxiosRequestConfig]
): Promise<PostAnswer<Path>> => {
  const before = posts;
  try {
    const { data } = await http.post<PostAnswer<Path>>(path, body, ofPlayer(config));
    const answer = isRefusal(data) ? withoutNulls(data) : completePost(path, data);
    answeredBefore.set(answer, before);
    return answer;
  } finally {
    if (!WITHOUT_TRACE.test(path)) posts++;
  }
};
