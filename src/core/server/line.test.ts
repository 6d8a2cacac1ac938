import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { isOutcomeUnknown } from './catchHandler';
import { http } from './httpClient';
import { forgetSearch, onLineBack, renewLine, sendAgain, sendOnce } from './line';

/** What the server does with the line's own question. */
let isReachable = true;
let questions = 0;

beforeEach(() => {
  jest.useFakeTimers();
  forgetSearch();
  isReachable = true;
  questions = 0;
  http.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    questions++;
    if (!isReachable) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config, {});
    return { data: {}, status: 200, statusText: 'OK', headers: {}, config };
  };
});
afterEach(() => {
  forgetSearch();
  jest.useRealTimers();
});

/** Requests that are answered after so many seconds, or never. */
const answering = (...seconds: (number | undefined)[]) =>
  jest.fn(
    () =>
      new Promise<string>((resolve) => {
        const delay = seconds.shift();
        if (delay !== undefined) setTimeout(() => resolve('answer'), delay * 1000);
      }),
  );

const SEND = { load: sendAgain, press: sendOnce };

test.each<[string, keyof typeof SEND, (number | undefined)[], string, number]>([
  ['a load on a dead connection begins anew at once', 'load', [undefined, 0.1], 'answer', 1.2],
  [
    'a press on a dead connection ends, and nobody knows whether it was carried out',
    'press',
    [undefined],
    'unknown',
    4.2,
  ],
  ['a press whose connection had only stood still gets its answer', 'press', [3.5], 'answer', 3.6],
])('%s', async (_, kind, answers, expected, seconds) => {
  const request = answering(...answers);
  let end = '';
  SEND[kind](request).then(
    (answer) => (end = answer),
    (error: unknown) => (end = isOutcomeUnknown(error) ? 'unknown' : 'not sent'),
  );
  await jest.advanceTimersByTimeAsync(1000);
  renewLine();
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1000);
  expect([end, request.mock.calls.length, questions]).toEqual([expected, kind === 'load' ? 2 : 1, 1]);
});

test('without a line nothing is sent; the player is told in time, and everybody when it is back', async () => {
  isReachable = false;
  const back = jest.fn();
  const forget = onLineBack(back);
  renewLine();
  const request = answering(0.1, 0.1);
  const first = sendOnce(request).catch((error: unknown) => isOutcomeUnknown(error));
  await jest.advanceTimersByTimeAsync(5000);
  expect([await first, request.mock.calls.length]).toEqual([false, 0]);

  const second = sendOnce(request);
  isReachable = true;
  await jest.advanceTimersByTimeAsync(2500);
  expect([await second, request.mock.calls.length, back.mock.calls.length]).toEqual(['answer', 1, 1]);
  forget();
});
