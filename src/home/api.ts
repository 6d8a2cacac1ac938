import { get, http, post } from '../core';
import type { GetAnswer } from '../protocol';

/** The typed text is encoded, so that it stays one segment of the path. */
export const findMatch = async (text: string) =>
  (await http.get<Partial<GetAnswer<`matches/${number}`>>>(`matches/${encodeURIComponent(text)}`)).data;

export const getNews = () => get('news');
export const collectNews = (id: number) => post(`news/${id}`);
/** Marks a notice as read; the answer includes what it pays. */
export const readNotice = (noticeId: number) => post('user/read-notice', { noticeId });
