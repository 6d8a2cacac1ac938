import { even, imageLayer, keys, type LayerDraft } from '../../ui';
import { flight, type Stop } from './flight';
import type { Spot } from './spots';

/** What the ball's picture is called within a document. */
export const BALL = 'ball_image';

const ball = (from: number, to: number, motion: Pick<LayerDraft, 'position' | 'scale' | 'rotation'>) =>
  imageLayer('shooting_ball', [724, 722], { id: BALL, name: 'Ball.png', from, to, ...motion });

/** The ball's speed as it leaves the hands. */
const SWING: Stop[2] = [0, -70];

const SCORED_WAYS: Record<Spot, readonly Stop[]> = {
  left: [
    [14, [9.293, 1920.5], SWING],
    [19.429, [72, 648]],
    [25.144, [160, 248]],
    [31, [292, 74]],
    [48, [538.034, 318.858], [10, 30]],
  ],
  center: [
    [14, [552.5, 1920.5], SWING],
    [19.429, [540.136, 693.953]],
    [25.144, [535.667, 247.473]],
    [31, [535.581, 55.131]],
    [34, [535.606, 30.648], [0.2, -3]],
    [38, [538.034, 37.858], [0.3, 7]],
    [48, [540.5, 318.5], [0.2, 50]],
  ],
  right: [
    [14, [1072.5, 1920.5], SWING],
    [19.429, [1004.136, 649.953]],
    [25.144, [915.667, 249.473]],
    [31, [786.581, 73.131]],
    [48, [538.034, 318.858], [-10, 30]],
  ],
};

/** The ball flies over the shields into the basket, and becomes smaller on the way. */
export const scoredBall = (spot: Spot) =>
  ball(0, 48, {
    position: flight([0, [552.5, 2016.5], [0, 0]], ...SCORED_WAYS[spot]),
    scale: keys([13.715, even(76.796)], [25.144, even(45.856)], [44.429, even(12.707)]),
    rotation: keys([25, 0], [45, 41.581]),
  });

interface BlockedWay {
  start: number;
  aim: number;
  contact: number;
  /** Its speed after the shield, back over the thrower's head or past him. */
  thrownBack: Stop[3];
  out: Stop;
}

const BLOCKED_WAYS: Record<Spot, BlockedWay> = {
  left: {
    start: 1920.5,
    aim: 180.5,
    contact: 174.136,
    thrownBack: [-50, -40],
    out: [93, [-639.5, 508], [-105.167, -28.75]],
  },
  center: { start: 2016.5, aim: 552.5, contact: 546.136, thrownBack: [0, -60], out: [93, [552.5, -571.5], [0, -120]] },
  right: {
    start: 1920.5,
    aim: 904.5,
    contact: 898.136,
    thrownBack: [50, -40],
    out: [93, [1664.5, 512.5], [117.833, -24.75]],
  },
};

/** The ball hits a shield and flies back; `shieldX` is for a shield that is not in its usual place. */
export const blockedBall = (spot: Spot, shieldX?: number) => {
  const { start, aim, contact, thrownBack, out } = BLOCKED_WAYS[spot];
  return ball(60, 95, {
    position: flight(
      [60, [552.5, start], [0, 0]],
      [72, [aim, 1920.5], SWING],
      [81, [shieldX ?? contact, 615.953], [0, -120], thrownBack],
      out,
    ),
    scale: keys([72, even(76.796)], [81, even(50)], [93, even(145.494)]),
    rotation: keys([72, 0], [81, -33.123], [93, 0]),
  });
};
