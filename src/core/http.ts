import axios, { type AxiosRequestConfig } from 'axios';
import type { GetAnswer, GetPath, PostAnswer, PostBody, PostPath } from '../protocol';

/** The one client of the game server; `setUpHttp` gives it its address and rules. */
export const http = axios.create();

/** Every request from now on is made in the name of this token's player, or of nobody. */
export const setBearer = (token: string | null) => {
  if (token) http.defaults.headers.common.Authorization = `Bearer ${token}`;
  else delete http.defaults.headers.common.Authorization;
};

/** For the requests before sign-in, which carry the application's key. */
export const withKey = (key: string): AxiosRequestConfig => ({ headers: { Authorization: `Bearer ${key}` } });

type Query = Record<string, string | number | undefined>;

export const get = async <Path extends GetPath>(
  path: Path,
  params?: Query,
  config?: AxiosRequestConfig,
): Promise<GetAnswer<Path>> => (await http.get<GetAnswer<Path>>(path, { ...config, params })).data;

/** A refusal is an answer like any other: look at `success` first. */
export const post = async <Path extends PostPath>(
  path: Path,
  ...[body, config]: PostBody<Path> extends void
    ? [body?: undefined, config?: AxiosRequestConfig]
    : [body: PostBody<Path>, config?: AxiosRequestConfig]
): Promise<PostAnswer<Path>> => (await http.post<PostAnswer<Path>>(path, body, config)).data;
