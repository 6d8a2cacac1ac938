import type { Keyframe, LottieLayer, Property, Vector } from './document';

/** A picture's position at one frame, in points of the document. */
export interface Sample {
  x: number;
  y: number;
  rotation: number;
  scaleX: number;
  scaleY: number;
  opacity: number;
}

const mix = (from: number, to: number, share: number) => from + (to - from) * share;

const bezier = (one: number, two: number, t: number) =>
  3 * (1 - t) ** 2 * t * one + 3 * (1 - t) * t ** 2 * two + t ** 3;

/** The progress of the value at this share of the time. */
const eased = ({ o, i }: Keyframe, share: number) => {
  const [outX = 0, outY = 0, inX = 1, inY = 1] = [o?.x[0], o?.y[0], i?.x[0], i?.y[0]];
  let [low, high] = [0, 1];
  while (high - low > 1e-4) {
    const middle = (low + high) / 2;
    if (bezier(outX, inX, middle) < share) low = middle;
    else high = middle;
  }
  return bezier(outY, inY, low);
};

/** A point of a Bezier curve; the handles are relative to its ends. */
const onCurve = (start: number, end: number, out: number, back: number, share: number) => {
  const rest = 1 - share;
  return (
    rest ** 3 * start + 3 * rest ** 2 * share * (start + out) + 3 * rest * share ** 2 * (end + back) + share ** 3 * end
  );
};

const vector = (value: number | Vector): Vector => (typeof value === 'number' ? [value] : value);

const valueAt = (property: Property, frame: number): Vector => {
  if (property.a === 0) return vector(property.k);
  const next = property.k.findIndex(({ t }) => t > frame);
  const [before, after] = [property.k[next - 1], property.k[next]];
  if (!before || !after) return property.k.at(next ? -1 : 0)?.s ?? [0];
  if (before.h) return before.s;
  const share = eased(before, (frame - before.t) / (after.t - before.t));
  const { to, ti } = before;
  return before.s.map((value, axis) => {
    const end = after.s[axis] ?? value;
    return to && ti ? onCurve(value, end, to[axis] ?? 0, ti[axis] ?? 0, share) : mix(value, end, share);
  });
};

/** `x` and `y` are the position of the anchor, around which the picture turns and grows. */
const sampleAt = ({ ks, ip, op }: LottieLayer, frame: number, end: number): Sample => {
  const [x = 0, y = 0] = valueAt(ks.p, frame);
  const [wide = 100, high = 100] = valueAt(ks.s, frame);
  const [rotation = 0] = valueAt(ks.r, frame);
  const [opacity = 100] = valueAt(ks.o, frame);
  // A loop must not blink when it restarts: its last frame belongs to the layer.
  const isThere = frame >= ip && (frame < op || (frame === end && op === end));
  return { x, y, rotation, scaleX: wide / 100, scaleY: high / 100, opacity: isThere ? opacity / 100 : 0 };
};

const known = new WeakMap<LottieLayer, Sample[]>();

/**
 * A picture's position at every frame up to `end`. Cached by layer, so documents that differ only in their pictures share the
 * result.
 */
export const sampleLayer = (layer: LottieLayer, end: number) => {
  let samples = known.get(layer);
  if (!samples || samples.length <= end) {
    samples = Array.from({ length: end + 1 }, (_, frame) => sampleAt(layer, frame, end));
    known.set(layer, samples);
  }
  return samples;
};

export const anchorOf = ({ ks }: LottieLayer): readonly [x: number, y: number] => {
  const [x = 0, y = 0] = valueAt(ks.a, 0);
  return [x, y];
};
