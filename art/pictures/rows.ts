/** Behind the plays of a match: a court in each team's colour. */
import type { Drawing, Drawings } from '../drawing';
import { boards, type Floor, groundBelow } from '../floors';
import { css, dice, glow, light, mix, n, type Rgb, stop, wash, white } from '../svg';

const night: Rgb = [13, 15, 26];
const lamp: Rgb = [255, 236, 204];

/** Metres from the near side line to the eye. */
const EYE = 105;
/** Where the side lines lie, as shares of the height. */
const FAR = 0.13,
  NEAR = 0.97;

const SKINS: readonly Rgb[] = [
  [246, 196, 156],
  [198, 132, 90],
  [120, 74, 50],
];

interface Side {
  paint: Rgb;
  key: Rgb;
  /** The light of the boards behind the far side line. */
  board: Rgb;
}

/** A whole court from high up in the stands, lacquered in a team's colour from end to end. */
const court =
  ({ paint, key, board }: Side): Drawing =>
  (w, h) => {
    const horizon = NEAR - ((NEAR - FAR) * (EYE + 15)) / 15;
    const floor: Floor = {
      // Little of the grain, since texts lie on it.
      surface: (x, z) => 0.5 + 0.5 * boards(x, z),
      ground: paint,
      keys: [key, key],
      arcs: [mix(paint, key, 0.55), mix(paint, key, 0.55)],
      line: mix(paint, white, 0.86),
      beyond: mix(key, night, 0.5),
      lamp,
    };
    const ground = groundBelow(w, h, 0, floor, (x, y) => {
      const k = (y / h - horizon) / (NEAR - horizon);
      return [(x * 24.6) / (w * k), EYE / k - EYE];
    });
    const roll = dice(5);
    const row = (y: number, size: number, dark: number) => {
      let out = '';
      for (let x = -size * roll(); x < w + size; x += size * (0.95 + 0.3 * roll())) {
        const shirt = mix(roll() < 0.2 ? white : paint, night, dark + 0.25 * roll());
        const skin = mix(SKINS[Math.floor(roll() * SKINS.length)] ?? white, night, dark);
        const head = y - size * 0.14 * roll();
        out +=
          `<ellipse cx="${n(x)}" cy="${n(head + size * 0.72)}" rx="${n(size * 0.46)}" ry="${n(size * 0.5)}" fill="${css(shirt)}"/>` +
          `<circle cx="${n(x)}" cy="${n(head)}" r="${n(size * 0.25)}" fill="${css(skin)}"/>`;
      }
      return out;
    };
    const people = row(h * 0.012, h * 0.05, 0.4) + row(h * 0.052, h * 0.06, 0.25);
    // No line runs through the players' names.
    const names = [0.125, 0.875]
      .map((x) => glow(w * x, h * 0.8, w * 0.25, h * 0.27, mix(paint, key, 0.62), 1))
      .join('');
    return (
      ground +
      names +
      wash(0, 0, w, h * 0.1, [stop(0, night), stop(1, mix(night, key, 0.7))]) +
      people +
      wash(0, h * 0.092, w, h * 0.034, [stop(0, mix(board, white, 0.5)), stop(1, mix(board, paint, 0.4))]) +
      light(wash(0, h * 0.126, w, h * 0.2, [stop(0, board, 0.34), stop(1, board, 0)]))
    );
  };

export const pictures: Drawings = {
  row_play_blue: court({ paint: [6, 92, 214], key: [2, 44, 128], board: [96, 190, 255] }),
  row_play_red: court({ paint: [204, 22, 16], key: [112, 6, 10], board: [255, 130, 96] }),
};
