import { withBackoff, resetBackoff } from './backoff';

beforeEach(() => {
  jest.useFakeTimers();
  resetBackoff();
});
afterEach(() => jest.useRealTimers());

const SECOND = 1000;
const LONGER_EACH_TIME = [0, 0, 0, 0, 1, 2, 4, 8, 8];
const AT_ONCE = LONGER_EACH_TIME.map(() => 0);

test.each([
  ['fails again and again', true, 0, LONGER_EACH_TIME],
  ['fails, and is asked by a view every 3 s', true, 3 * SECOND, [0, 0, 0, 0, 0, 0, 1, 5, 5]],
  ['failed long ago', true, 31 * SECOND, AT_ONCE],
  ['has been answered and is asked again in a circle', false, 0, LONGER_EACH_TIME],
  ['has been answered and is asked again by a player', false, 0.5 * SECOND, AT_ONCE],
])('what %s waits its time', async (_, fails, gap, expected) => {
  const waits: number[] = [];
  while (waits.length < expected.length) {
    const begun = performance.now();
    const ask = async () => {
      waits.push((performance.now() - begun) / SECOND);
      if (fails) throw new Error('No');
    };
    const asking = withBackoff('home', 0, ask).catch(() => undefined);
    await jest.runAllTimersAsync();
    await asking;
    await jest.advanceTimersByTimeAsync(gap);
  }
  expect(waits).toEqual(expected);
});

test('whoever does something meanwhile is answered at once', async () => {
  const begun = performance.now();
  for (let posts = 0; posts < 9; posts++) await withBackoff('home', posts, async () => undefined);
  expect(performance.now()).toBe(begun);
});
