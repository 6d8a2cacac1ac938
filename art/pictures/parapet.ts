/** The parapet of a stand, hung with cloth for a national team. */
import type { Drawing, Drawings } from '../drawing';
import { painting } from '../brushes/painting';
import { black, mix, type Rgb, white } from '../brushes/svg';

const { abs, exp, floor, min, PI, sin } = Math;

const blue: Rgb = [10, 78, 168];
const pale: Rgb = [222, 236, 250];
const gold: Rgb = [255, 200, 90];

/** Shares of the width: how thick the rail is, how far cloth hangs down from it, and how wide each swag is. */
const RAIL = 0.05;
const DROP = 0.2;
const SWAG = 0.2;
/** From one rail of the stand down to the next, which only long screens show. */
const TIER = 0.8;

const rail = (v: number): Rgb => {
  const t = v / RAIL;
  if (t > 0.78) return mix(black, gold, 0.55 + 0.45 * sin(((t - 0.78) / 0.22) * PI));
  const round = sin(PI * min(1, t / 0.78 + 0.12));
  return mix([40, 66, 120], white, 0.3 + 0.7 * round);
};

/** Lacquered boards, lit where the button is. */
const boarded = (u: number, v: number): Rgb => {
  const seam = abs(((u / SWAG) % 1) - 0.5) * SWAG;
  const lamp = exp(-(((u - 0.5) / 0.42) ** 2) - ((v - 0.62) / 0.4) ** 2);
  const gloss = 0.12 * exp(-40 * (((u + 0.5 * v) % SWAG) / SWAG - 0.5) ** 2);
  const groove = 0.5 * exp(-((seam / 0.003) ** 2)) - 0.25 * exp(-(((seam - 0.005) / 0.002) ** 2));
  return mix(black, mix(blue, [70, 180, 255], 0.5 * lamp + gloss), (0.4 + 0.6 * lamp) * (1 - groove));
};

const draped = (u: number, v: number): Rgb => {
  const at = u / SWAG,
    across = 2 * (at - floor(at)) - 1;
  const sag = 0.35 + 0.65 * (1 - across ** 2) ** 0.8,
    low = RAIL + DROP * sag;
  const t = (v - RAIL) / (DROP * sag);
  if (t > 1) {
    const shadow = 1 - 0.6 * exp(-(v - low) / 0.018);
    return mix(black, boarded(u, v), shadow);
  }
  const fold = sin(2 * PI * (4.2 * t ** 0.9 + 0.12 * abs(across)));
  const light = (0.74 + 0.2 * fold) * (1 - 0.3 * abs(across) ** 3) * (1 - 0.5 * exp(-(v - RAIL) / 0.012));
  if (t > 0.9) return mix(black, gold, 0.5 + 0.5 * sin(((t - 0.9) / 0.1) * PI));
  return mix(black, floor(at) % 2 ? mix(blue, white, 0.25) : pale, light);
};

const parapet: Drawing = (w, h) =>
  painting(w, 0, h, (x, y) => {
    const [u, v] = [x / w, (y / w) % TIER];
    return v < RAIL ? rail(v) : draped(u, v);
  });

export const pictures: Drawings = { nations_parapet: parapet };
