import { type Key, keys, type Value } from '../../ui';

type Point = readonly [x: number, y: number];

/**
 * A point on the ball's path. `speed`: points per frame on arrival, by default derived from the neighbouring stops. `thrownBack`:
 * the speed after it, if it differs.
 */
export type Stop = readonly [frame: number, at: Point, speed?: Point, thrownBack?: Point];

const between = ([from, [x, y]]: Stop, [to, [nextX, nextY]]: Stop): Point => [
  (nextX - x) / (to - from),
  (nextY - y) / (to - from),
];

const speedAt = (stops: readonly Stop[], index: number): Point => {
  const stop = stops[index];
  if (!stop) return [0, 0];
  if (stop[2]) return stop[2];
  const before = stops[index - 1] ?? stop;
  const after = stops[index + 1] ?? stop;
  return before === after ? [0, 0] : between(before, after);
};

/** A smooth path through all stops. */
export const flight = (...stops: readonly Stop[]): Value =>
  keys(
    ...stops.map((stop, index): Key => {
      const [frame, [x, y], , thrownBack] = stop;
      const next = stops[index + 1];
      if (!next) return [frame, [x, y, 0]];
      const third = (next[0] - frame) / 3;
      const [outX, outY] = thrownBack ?? speedAt(stops, index);
      const [inX, inY] = speedAt(stops, index + 1);
      const path = { to: [outX * third, outY * third, 0], ti: [-inX * third, -inY * third, 0] };
      return [frame, [x, y, 0], undefined, path];
    }),
  );
