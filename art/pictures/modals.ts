/** What all modals stand on, and what hangs above the chat. */
import type { Drawing, Drawings } from '../drawing';
import { type Floor, groundBelow } from '../courts/floors';
import { gym } from '../courts/grounds';
import { beam, black, glow, light, line, masked, n, stop, wash, white } from '../brushes/svg';

const ARC = [206, 130, 70] as const;
const grey = [190, 190, 190] as const;

/** From behind the base line. */
const hallFloor = (w: number, h: number, court: Floor) =>
  groundBelow(w, h, 0, court, (x, y) => {
    const k = (y / h + 0.12) / 1.12;
    return [7 / k - 20.4, 7.5 + (10 * x) / (w * k)];
  });

/** So faint that it suits whatever stands on it: warm wood below the blue night. */
const faintFloor: Drawing = (w, h) =>
  masked(
    hallFloor(w, h, {
      ...gym([190, 116, 62], [64, 92, 200], [46, 40, 70], [255, 226, 190]),
      arcs: [ARC, ARC],
      line: [236, 214, 196],
    }) + light(glow(w / 2, h * 0.62, w * 0.4, h * 0.3, [255, 178, 100], 0.4)),
    wash(0, 0, w, h, [stop(0, white, 0), stop(0.3, white, 0.14), stop(0.62, white, 0.5), stop(1, white, 0.58)]),
  );

/** The same floor as a mere sheen, which takes the colour of its window. */
const sheen: Drawing = (w, h) =>
  masked(
    wash(0, 0, w, h, [stop(0, white, 0), stop(0.4, white, 0.6), stop(1, white)]),
    hallFloor(w, h, { ...gym([84, 84, 84], [40, 40, 40], black, white), arcs: [grey, grey], line: [210, 210, 210] }),
  );

/** Four lamps on the beam that carries the roof; the nearer the ground, the less is left of their light. */
const roofLamps: Drawing = (w, h) => {
  const cool = [214, 226, 255] as const;
  const strut = Array.from(
    { length: 25 },
    (_, i) => `${i ? 'L' : 'M'}${n((w * (i - 0.5)) / 23)} ${n(h * (i % 2 ? 0.025 : 0.1))}`,
  );
  return (
    line(`M0 ${n(h * 0.025)}H${w}M0 ${n(h * 0.1)}H${w}${strut.join('')}`, [120, 132, 172], h * 0.008, 0.5) +
    [0.14, 0.38, 0.62, 0.86]
      .map((x) => {
        const [cx, cy, wide, tall] = [w * x, h * 0.15, w * 0.085, h * 0.036];
        return (
          beam(cx, cy, wide, w * (0.5 + (x - 0.5) * 1.3), h, w * 0.42, cool, 0.34, 0) +
          glow(cx, cy, wide * 2.4, h * 0.2, cool, 0.34) +
          wash(
            cx - wide / 2,
            cy - tall / 2,
            wide,
            tall,
            [stop(0, cool, 0.6), stop(1, white, 0.7)],
            undefined,
            tall / 3,
          ) +
          line(`M${n(cx)} ${n(h * 0.1)}V${n(cy - tall / 2)}`, [120, 132, 172], h * 0.01, 0.7)
        );
      })
      .join('')
  );
};

export const pictures: Drawings = { modal_lamps: roofLamps, modal_floor: faintFloor, modal_sheen: sheen };
