import type { LottieDocument, LottieLayer, Property, Vector } from '../../ui';

const mix = (from: number, to: number, share: number) => from + (to - from) * share;

/** A point of the curve whose handles are given as distances from its ends. */
const onCurve = (start: number, end: number, out: number, back: number, share: number) => {
  const rest = 1 - share;
  return (
    rest ** 3 * start + 3 * rest ** 2 * share * (start + out) + 3 * rest * share ** 2 * (end + back) + share ** 3 * end
  );
};

const vector = (value: number | Vector): Vector => (typeof value === 'number' ? [value] : value);

/** The value at a frame, for keys that follow each other evenly. */
const valueAt = (property: Property, frame: number): Vector => {
  if (property.a === 0) return vector(property.k);
  const next = property.k.findIndex(({ t }) => t > frame);
  const [before, after] = [property.k[next - 1], property.k[next]];
  if (!before || !after) return property.k.at(next ? -1 : 0)?.s ?? [0];
  const share = (frame - before.t) / (after.t - before.t);
  const { to, ti } = before;
  return before.s.map((value, axis) => {
    const end = after.s[axis] ?? value;
    return to && ti ? onCurve(value, end, to[axis] ?? 0, ti[axis] ?? 0, share) : mix(value, end, share);
  });
};

/** An image layer as styles, one for each frame of the document, which the browser moves without the game's help. */
export const sampleLayer = ({ ks }: LottieLayer, { ip, op }: LottieDocument, scale: number) =>
  Array.from({ length: op - ip + 1 }, (_, index) => {
    const frame = ip + index;
    const [x = 0, y = 0] = valueAt(ks.p, frame);
    const [wide = 100, high = 100] = valueAt(ks.s, frame);
    const [degrees = 0] = valueAt(ks.r, frame);
    const [opacity = 100] = valueAt(ks.o, frame);
    return {
      opacity: opacity / 100,
      transform: `translate(${x * scale}px, ${y * scale}px) rotate(${degrees}deg) scale(${wide / 100}, ${high / 100})`,
    };
  });
