import { sendOnce } from './line';
import { retryLater } from './retryLater';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['ever less often', 1, Infinity, [3, 9, 21, 45, 93, 153]],
  ['on another phone at other moments', 0, Infinity, [1.5, 4.5, 10.5, 22.5, 46.5, 76.5, 106.5, 136.5, 166.5, 196.5]],
  ['soon after the server has answered something else, and then as before', 1, 50, [3, 9, 21, 45, 51, 111, 171]],
])('what fails again and again is tried %s', async (_, share, secondsAway, expected) => {
  jest.spyOn(Math, 'random').mockReturnValue(share * 0.999999);
  const begun = performance.now();
  const tried: number[] = [];
  const fail = (): (() => void) =>
    retryLater(
      tried,
      () => {
        tried.push((performance.now() - begun) / 1000);
        end = fail();
      },
      tried.length + 1,
    );
  let end = fail();
  for (let second = 0; second < 200; second++) {
    if (second >= secondsAway) await sendOnce(async () => 'answer');
    await jest.advanceTimersByTimeAsync(1000);
  }
  end();
  expect(tried).toEqual(expected);
});

test('what has failed before holds nothing else up when the server answers again', async () => {
  const tried: string[] = [];
  for (const name of ['first', 'second']) {
    const end = retryLater({}, () => tried.push(name), 5);
    await sendOnce(async () => 'answer');
    await jest.advanceTimersByTimeAsync(1000);
    end();
  }
  expect(tried).toEqual(['first', 'second']);
});
