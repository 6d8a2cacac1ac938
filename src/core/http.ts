import axios from 'axios';
import type { GetAnswer, GetPath, PostAnswer, PostBody, PostPath } from '../protocol';

/** The one client of the game server; `setUpHttp` gives it its address and rules. */
export const http = axios.create();

type Query = Record<string, string | number | undefined>;

export const get = async <Path extends GetPath>(path: Path, params?: Query): Promise<GetAnswer<Path>> =>
  (await http.get<GetAnswer<Path>>(path, { params })).data;

/** A refusal is an answer like any other: look at `success` first. */
export const post = async <Path extends PostPath>(
  path: Path,
  ...[body]: PostBody<Path> extends void ? [] : [PostBody<Path>]
): Promise<PostAnswer<Path>> => (await http.post<PostAnswer<Path>>(path, body)).data;
