import { even, imageLayer, keys, type LayerDraft } from '../../ui';
import type { Spot } from './spots';

export const SHIELD_X: Record<Spot, number> = { left: 176, center: 540, right: 904 };
const SHIELD_Y = 568;
const BURST_Y = 552;

/** The frames at which each shield starts to grow, is largest, and has its final size: one after the other. */
const RISE: Record<Spot, readonly [number, number, number]> = {
  center: [3, 9, 11],
  right: [5, 11, 13],
  left: [7, 13, 15],
};

const rising = (spot: Spot, start = 0) => {
  const [begin, over, end] = RISE[spot];
  return [
    [start + begin, even(0)],
    [start + over, even(120)],
    [start + end, even(100)],
  ] as const;
};

const FADE = keys([115, 100], [119, 0]);

const shield = (motion: Omit<LayerDraft, 'image'>) =>
  imageLayer('icon_shield_red_header', [220, 239], { id: 'intact_shield', name: 'Shield', ...motion });

export const brokenShield = (x: number) =>
  imageLayer('icon_shield_red_broken', [294, 262], {
    id: 'broken_shield',
    name: 'Shield_Destroyed',
    from: 95,
    position: [x, SHIELD_Y, 0],
    scale: even(107.935),
    rotation: keys([95, 0], [98.3, 5.751], [101, 0]),
    opacity: FADE,
  });

export const burst = (x: number) =>
  imageLayer('broken_shield_image', [570, 571], {
    id: 'broken_shield_image',
    name: 'Shield_Back_Effect',
    from: 95,
    // The centre of the burst, which is not the picture's.
    anchor: [307, 255.5, 0],
    position: [x, BURST_Y, 0],
    scale: keys([95, even(30)], [99, even(111.87)], [103, even(90.337)]),
    rotation: keys([95, 0], [120, 3]),
    opacity: FADE,
  });

/** A shield that is not hit stays until the end. */
export const standingShield = (x: number, spot: Spot) =>
  shield({ from: 60, position: [x, SHIELD_Y, 0], scale: keys(...rising(spot, 60)), opacity: FADE });

/** Nearer to the middle than `SHIELD_X`: a shield grows while it blocks, and would leave the screen at the sides. */
const JUMP_X: Record<Spot, number> = { left: 238, center: 540, right: 842 };

/** A shield that jumps at the ball and is shaken by the hit. */
export const blockingShield = (spot: Spot) => {
  const x = SHIELD_X[spot];
  const jump = [JUMP_X[spot], 632, 0];
  return shield({
    from: 60,
    to: 95,
    position: keys([76, [x, SHIELD_Y, 0]], [81, jump], [86, jump], [91, [x, SHIELD_Y, 0]]),
    scale: keys(...rising(spot, 60), [76, even(100)], [81, even(180)], [86, even(180)], [91, even(100)]),
    rotation: keys([88, 0], [91, 6.108], [93, -9.314], [95, -0.535]),
  });
};

/** A shield that the ball flies past. */
export const passedShield = (spot: Spot) =>
  shield({
    to: 60,
    position: [SHIELD_X[spot], SHIELD_Y, 0],
    scale: keys(...rising(spot)),
    opacity: keys([55, 100], [59, 0]),
  });
