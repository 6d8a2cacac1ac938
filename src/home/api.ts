import { get, http } from '../core';
import type { GetAnswer } from '../protocol';

export const loadHome = () => get('home');

/** The typed text is one segment of the path, whatever it holds. */
export const findMatch = async (text: string) =>
  (await http.get<Partial<GetAnswer<`matches/${number}`>>>(`matches/${encodeURIComponent(text)}`)).data;
