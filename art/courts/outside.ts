/** The bowl as one comes to it. */
import { bowl } from './arena';
import { basket } from '../things/courtside';
import { enamel } from '../solid/materials';
import { photo } from '../solid/studio';
import { at, beam, clipped, glow, light, line, n, path, stop, wash, white } from '../brushes/svg';

/** The bowl from outside: a curved wall with lit ribs, a band of windows, the gate open in the middle. */
export const wall = (w: number, y: number, tall: number) => {
  // Height follows half an ellipse with a half-width of 0.8 w, so `lift` counts in shares of
  // `tall`: with no lift the edge stands 1 × `tall` above `y` in the middle and about 0.91 at x =
  // 0. Farther out than 0.8 w the root would turn negative; the clamp leaves it flat at 0.6.
  const top = (x: number, lift = 0) =>
    y - tall * (0.6 + lift + 0.4 * Math.sqrt(Math.max(0, 1 - ((x - w / 2) / (w * 0.8)) ** 2)));
  // Gives bare points without a leading command, so that callers can put M or L before them. A
  // band is one curve forwards and a second one `back`, which closes it without crossing itself.
  const curve = (lift: number, back = false) => {
    const points = Array.from({ length: 41 }, (_, i) => {
      // Runs 2 % past both sides, so that no end of the wall shows in the picture.
      const x = w * (-0.02 + (i / 40) * 1.04);
      return `${n(x)} ${n(top(x, lift))}`;
    });
    return (back ? points.reverse() : points).join('L');
  };
  let ribs = '';
  for (let i = 0; i <= 44; i++) {
    // Even steps of an angle, seen from the front: the sine crowds the ribs towards the sides and
    // the cosine thins them, from 0.009 w in the middle to about 0.003 w, which makes the wall
    // look round.
    const u = -1 + i / 22,
      x = w / 2 + Math.sin(u * 1.4) * w * 0.56,
      wide = w * 0.009 * Math.cos(u * 1.2);
    // The foot lies at 98 % of the top's distance from the middle, so the ribs lean outwards as
    // they rise.
    ribs +=
      path(
        `M${n(x - wide)} ${n(top(x, -0.1))}H${n(x + wide)}L${n(w / 2 + (x - w / 2) * 0.98 + wide)} ${n(y)}h${n(-wide * 2)}Z`,
        [stop(0, [74, 70, 92]), stop(0.6, [46, 42, 56]), stop(1, [150, 92, 56])],
        [0, 0, 0, 1],
      ) +
      line(
        `M${n(x - wide)} ${n(top(x, -0.1))}L${n(w / 2 + (x - w / 2) * 0.98 - wide)} ${n(y)}`,
        [255, 196, 130],
        w * 0.0016,
        0.55,
      );
  }
  // Painted from back to front: the windows must follow the ribs to run across them unbroken.
  return (
    path(`M${curve(0)}L${n(w * 1.02)} ${n(y)}L${n(-w * 0.02)} ${n(y)}Z`, [
      stop(0, [44, 44, 62]),
      stop(0.5, [26, 26, 38]),
      stop(1, [84, 54, 42]),
    ]) +
    ribs +
    path(`M${curve(-0.2)}L${curve(-0.26, true)}Z`, [stop(0, [255, 206, 140]), stop(1, [226, 132, 60])]) +
    path(`M${curve(0.03)}L${curve(-0.08, true)}Z`, [
      stop(0, [92, 86, 108]),
      stop(0.4, [54, 52, 70]),
      stop(1, [26, 25, 36]),
    ]) +
    line(`M${curve(0.03)}`, [255, 224, 180], w * 0.005, 0.95)
  );
};

/** Its open gate: stands full of people, lamps, the basket that waits for them. */
export const gate = (w: number, h: number, y: number) => {
  const [half, top] = [w * 0.37, y - h * 0.142];
  // `grow` in pixels widens both sides and lifts the top by 0.8 of it, while the foot stays on
  // `y`. Larger outlines thus frame the opening, `arch(0)`.
  const arch = (grow: number) => {
    const [a, b, up] = [w / 2 - half - grow, w / 2 + half + grow, top - grow * 0.8];
    return `M${n(a)} ${n(y)}L${n(a + w * 0.015)} ${n(up + h * 0.018)}Q${n(w / 2)} ${n(up - h * 0.012)} ${n(b - w * 0.015)} ${n(up + h * 0.018)}L${n(b)} ${n(y)}Z`;
  };
  // Slightly more than the opening, 0.777 w against 0.74 w and 0.152 h against 0.142 h, so the
  // bowl fills it to the edge.
  const [wide, tall] = [half * 2.1, h * 0.152];
  const size = Math.round(h * 0.152);
  const back = y - h * 0.0165;
  const floor =
    wash(w / 2 - half, back, half * 2, y - back, [stop(0, [255, 186, 112]), stop(1, [214, 116, 48])]) +
    path(`M${n(w * 0.44)} ${n(back)}H${n(w * 0.56)}L${n(w * 0.6)} ${n(y)}H${n(w * 0.4)}Z`, [196, 84, 26]) +
    line(
      `M${n(w * 0.44)} ${n(back)}L${n(w * 0.4)} ${n(y)}M${n(w * 0.56)} ${n(back)}L${n(w * 0.6)} ${n(y)}`,
      white,
      w * 0.003,
    );
  const lamps = [-0.74, -0.5, -0.26, 0.26, 0.5, 0.74]
    .map((u) => {
      // Outer lamps hang lower, as the arch does.
      const [x, v] = [w / 2 + u * half, top + h * (0.012 + u * u * 0.008)];
      return glow(x, v, w * 0.05, w * 0.03, [255, 226, 180], 1) + glow(x, v, w * 0.016, w * 0.01, white, 1);
    })
    .join('');
  // The floor comes after the beams and covers their ends, and the basket stands before both. The
  // clip cuts off whatever overlaps the opening.
  return (
    path(arch(w * 0.022), [stop(0, [86, 80, 102]), stop(1, [36, 32, 42])]) +
    path(arch(w * 0.004), [stop(0, [255, 226, 176]), stop(1, [255, 190, 120])]) +
    clipped(
      at(
        (w - wide) / 2,
        y - tall,
        // Drawn larger than it is, so that its people are as small as those far away.
        bowl({
          w: wide * 2,
          h: tall * 2.1,
          tint: [255, 190, 110],
          rim: 0.2,
          floor: 0.84,
          lamps: [],
          glare: 1.3,
          skyless: true,
          crowdBlur: w * 0.003,
        }),
        0.5,
      ) +
        light(
          [-0.8, -0.4, 0, 0.4, 0.8]
            .map((u) =>
              beam(
                w / 2 + u * half,
                top - h * 0.01,
                w * 0.01,
                w / 2 + u * half * 0.5,
                y,
                w * 0.12,
                [255, 226, 180],
                1,
                0.3,
              ),
            )
            .join('') +
            glow(w / 2, y, half * 1.2, h * 0.05, [255, 214, 150], 1) +
            glow(w / 2, y - h * 0.06, half * 1.5, h * 0.13, [255, 196, 120], 0.8) +
            lamps,
        ) +
        floor +
        photo(
          basket(enamel(240, 88, 12, 0.3), { ring: 0.32, lift: 0.46 }),
          { width: size, height: size, span: 4.6, look: [0, 2.2], distance: 20 },
          Math.round(w / 2 - size / 2),
          Math.round(y - size * 1.02),
        ),
      `<path d="${arch(0)}"/>`,
    )
  );
};
