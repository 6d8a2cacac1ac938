import type { AxiosInstance, AxiosResponse } from 'axios';

/** Milliseconds by which the server's clock is ahead of the phone's. */
let ahead = 0;

/** The time of the game. Players travel, and some set their phones' clocks to cheat: the server's clock counts. */
export const serverNow = () => Date.now() + ahead;

/** What the phone's clock will show at that moment: what the phone itself is to do by then goes by it. */
export const onPhoneClock = (moment: number) => new Date(moment - ahead);

/** The server's `Date` lies between the question and its answer, in whole seconds: only a clock outside of that is wrong. */
const compare = (date: number, sentAt: number, heardAt: number) => {
  ahead = Math.min(Math.max(ahead, date - heardAt), date + 999 - sentAt);
};

/** For every request that is sent from now on. */
export const followServerClock = (client: AxiosInstance) => {
  const sentAt = new WeakMap<object, number>();
  client.interceptors.request.use((config) => {
    sentAt.set(config, Date.now());
    return config;
  });
  client.interceptors.response.use((answer: AxiosResponse) => {
    const sent = sentAt.get(answer.config);
    const date = Date.parse(String(answer.headers.date));
    if (sent && date) compare(date, sent, Date.now());
    return answer;
  });
};
