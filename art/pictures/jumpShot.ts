/** The jump shot: baskets, shields, bursts of light. */
import type { Drawing, Drawings } from '../drawing';
import { rimmedClover, guard } from '../things/props';
import { enamel, gold, silver } from '../solid/materials';
import { common, type Pose, type Shape, type Vec } from '../solid/shapes';
import { type Material, type Part, photo, place } from '../solid/studio';
import { black, dice, glow, light, line, masked, mix, n, path, rays, type Rgb, sparks, white } from '../brushes/svg';

/** Burst whose core is not the middle of the picture: the document turns it there. */
const burstAt =
  (x: number, y: number, tint: Rgb, strength = 1, count = 26): Drawing =>
  (w, h) => {
    const reach = Math.min(x, y, 1 - x, 1 - y) * w;
    const [cx, cy] = [x * w, y * h];
    return (
      rays(cx, cy, reach, mix(tint, white, 0.3), strength * 1.2, count) +
      glow(cx, cy, reach, reach, tint, strength) +
      glow(cx, cy, reach * 0.45, reach * 0.45, mix(tint, white, 0.8), strength)
    );
  };

/** Splinters fly away from the broken shield, large ones slower; each has a light face and a dark one. */
const shatter =
  (tint: Rgb, splinter: Rgb): Drawing =>
  (w, h) => {
    const [cx, cy] = [(307 / 570) * w, (255 / 571) * h];
    const reach = Math.min(cx, cy, w - cx, h - cy);
    const roll = dice(31);
    const shard = (i: number, count: number) => {
      const a = ((i + roll() * 0.7) / count) * Math.PI * 2,
        size = reach * (0.03 + 0.07 * roll() ** 2),
        far = reach * (0.92 - roll() * 0.3) - size * 2.4;
      const at = (out: number, side: number) =>
        `${n(cx + Math.cos(a) * (far + out) - Math.sin(a) * side)} ${n(cy + Math.sin(a) * (far + out) + Math.cos(a) * side)}`;
      const [tip, tail, left, right] = [
        at(size * 2.2, size * 0.2),
        at(-size, 0),
        at(0, size * 0.8),
        at(size * 0.4, -size * 0.7),
      ];
      const trail = line(
        `M${at(-size * 1.6, 0)}L${at(-size * 1.6 - reach * 0.16, 0)}`,
        mix(tint, white, 0.6),
        size * 0.3,
        0.45,
      );
      return (
        trail +
        path(`M${tip}L${left}L${tail}Z`, mix(splinter, white, 0.55)) +
        path(`M${tip}L${right}L${tail}Z`, mix(splinter, black, 0.25))
      );
    };
    return (
      glow(cx, cy, reach, reach, tint, 0.9) +
      rays(cx, cy, reach, mix(tint, white, 0.45), 2, 40) +
      glow(cx, cy, reach * 0.6, reach * 0.6, mix(tint, white, 0.7), 1) +
      glow(cx, cy, reach * 0.34, reach * 0.34, white, 1) +
      Array.from({ length: 34 }, (_, i) => shard(i, 34)).join('')
    );
  };

/** Lit from within, as thin glass is before a lamp. */
const pane = (r: number, g: number, b: number): Material => ({
  ...enamel(r, g, b, 0.06),
  glow: [r, g, b].map((c) => (c / 255) ** 2.2 * 0.8) as unknown as Vec,
});
const redFace = pane(232, 22, 14);
const greenFace = pane(8, 160, 88);

const opaque: Material = { colour: [0, 0, 0], rough: 1, glow: [9, 9, 9] };
const half: Material = { colour: [0, 0, 0], rough: 1, glow: [0.3, 0.3, 0.3] };

/** Glass in a metal rim: the hand that holds it shows through. */
const seeThrough =
  (parts: (face: Material, rim: Material) => Part[], face: Material, rim: Material): Drawing =>
  (width, height) => {
    const taken = (...paints: [Material, Material]) => photo(parts(...paints), { width, height, margin: 0.01 });
    const streak = `M${n(width * 0.2)} ${n(height * 0.2)}L${n(width * 0.4)} ${n(height * 0.17)}L${n(width * 0.26)} ${n(height * 0.62)}L${n(width * 0.18)} ${n(height * 0.46)}Z`;
    return masked(
      taken(face, rim) + path(streak, white, undefined, 'fill-opacity="0.3"'),
      // Clearest in the middle.
      taken(half, opaque) + glow(width * 0.5, height * 0.48, width * 0.5, height * 0.5, black, 0.3),
    );
  };

const turnedShield = (face: Material, rim: Material) => place(guard(face, rim), { turn: [-4, 12, 0] });

/** The shield in three pieces: the cracks are the same for every colour. */
const brokenShield = (face: Material, rim: Material) => {
  const parts = guard(face, rim);
  const crack = (x: number, y: number) => x - 0.1 + 0.14 * Math.sin(y * 7) + 0.06 * Math.sin(y * 17);
  const cross = (x: number, y: number) => y + 0.1 - 0.3 * x + 0.07 * Math.sin(x * 13);
  const piece = (inside: Shape, pose: Pose) =>
    place(
      parts.map((part) => ({
        ...part,
        shape: common(part.shape, (x, y, z) => inside(x, y, z) * 0.6),
        centre: [0, 0, 0] as const,
        reach: 1.4,
      })),
      pose,
    );
  return place(
    [
      ...piece((x, y) => crack(x, y), { at: [-0.17, 0.06, 0], turn: [0, 0, 7] }),
      ...piece((x, y) => Math.max(-crack(x, y), -cross(x, y)), { at: [0.2, 0.12, 0], turn: [0, 0, -9] }),
      ...piece((x, y) => Math.max(-crack(x, y), cross(x, y)), { at: [0.14, -0.16, 0.1], turn: [0, 0, -20] }),
    ],
    { turn: [-4, 12, 0] },
  );
};

const redShield = seeThrough(turnedShield, redFace, silver);
const greenShield = seeThrough(turnedShield, greenFace, gold);

export const pictures: Drawings = {
  hoop_win: burstAt(388 / 729, 336 / 729, [255, 180, 40], 1.1),
  'collect/glow': burstAt(388 / 729, 336 / 729, [255, 255, 255], 0.9, 18),
  lucky_pick_glow: burstAt(0.5, 0.5, [255, 190, 60], 1, 34),
  broken_shield_image: shatter([255, 60, 40], [230, 40, 26]),
  special_season_broken_shield_image: shatter([70, 220, 120], [232, 170, 44]),
  icon_shield_red_header: redShield,
  'shooting/special_season_icon_shield': greenShield,
  icon_shield_red_broken: seeThrough(brokenShield, redFace, silver),
  special_season_icon_shield_broken: seeThrough(brokenShield, greenFace, gold),
  lucky_pick_clover: (w, h) =>
    light(glow(w / 2, h / 2, w / 2, h / 2, [120, 220, 60], 0.7)) +
    photo(rimmedClover(), { width: w * 0.84, height: h * 0.84 }, w * 0.08, h * 0.08) +
    sparks(w * 0.08, h * 0.08, w * 0.84, h * 0.84, 22, [255, 226, 140], h * 0.012),
};
