import axios, { type AxiosRequestConfig } from 'axios';
import type { GetAnswer, GetPath, PostAnswer, PostBody, PostPath, Refusal } from '../protocol';

/** A connection may die without a sign: later than this it has failed like any other that was lost. */
const PATIENCE = 15_000;

/** The one client of the game server; `setUpHttp` gives it its address and rules. */
export const http = axios.create({ timeout: PATIENCE, timeoutErrorMessage: 'Network Error' });

/** Answers that are on their way to nobody yet, by what was asked. */
const early = new Map<string, { answer: Promise<unknown>; sentAt: number }>();
/** Later than this it is a new question. */
const FRESH_TIME = 5000;

/** Every request from now on is made in the name of this token's player, or of nobody. */
export const setBearer = (token: string | null) => {
  early.clear();
  if (token) http.defaults.headers.common.Authorization = `Bearer ${token}`;
  else delete http.defaults.headers.common.Authorization;
};

/** For the requests before sign-in, which carry the application's key. */
export const withKey = (key: string): AxiosRequestConfig => ({ headers: { Authorization: `Bearer ${key}` } });

type Query = Record<string, string | number | undefined>;

const keyOf = (path: string, params: Query = {}) => path + JSON.stringify(params);

/** Nobody looks for what he has asked for in a refusal: to him the load has failed. */
const accepted = <Answer>(answer: Answer | Refusal) => {
  const { success, error } = (answer ?? {}) as Partial<Refusal>;
  if (success === false) throw new Error(error);
  return answer as Answer;
};

export const get = async <Path extends GetPath>(
  path: Path,
  params?: Query,
  config?: AxiosRequestConfig,
): Promise<GetAnswer<Path>> => {
  const key = keyOf(path, params);
  const sent = early.get(key);
  early.delete(key);
  if (sent && Date.now() - sent.sentAt < FRESH_TIME) return sent.answer as Promise<GetAnswer<Path>>;
  return accepted((await http.get<GetAnswer<Path> | Refusal>(path, { ...config, params })).data);
};

/** Asks for what a view is about to ask for, so that the server answers while the view is being made. */
export const getAhead = (path: GetPath, params?: Query) => {
  const key = keyOf(path, params);
  const answer = get(path, params);
  const sent = { answer, sentAt: Date.now() };
  early.set(key, sent);
  answer.catch(() => {
    // Who has taken it hears of the failure; who comes later asks anew.
    if (early.get(key) === sent) early.delete(key);
  });
};

/** A refusal is an answer like any other: look at `success` first. */
export const post = async <Path extends PostPath>(
  path: Path,
  ...[body, config]: PostBody<Path> extends void
    ? [body?: undefined, config?: AxiosRequestConfig]
    : [body: PostBody<Path>, config?: AxiosRequestConfig]
): Promise<PostAnswer<Path>> => (await http.post<PostAnswer<Path>>(path, body, config)).data;
