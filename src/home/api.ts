import { get, http, post } from '../core';
import type { GetAnswer } from '../protocol';

/** The typed text is one segment of the path, whatever it holds. */
export const findMatch = async (text: string) =>
  (await http.get<Partial<GetAnswer<`matches/${number}`>>>(`matches/${encodeURIComponent(text)}`)).data;

export const getNews = () => get('news');
export const collectNews = (id: number) => post(`news/${id}`);
/** Acknowledges what has happened to the player; what it brings is paid with the answer. */
export const readNotice = (noticeId: number) => post('user/read-notice', { noticeId });
