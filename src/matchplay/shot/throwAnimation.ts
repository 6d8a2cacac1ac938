import type { PictureName } from '../../core';
import { imageLayer, keys, type LayerDraft, lottieDocument, type LottieDocument } from '../../ui';
import { flight, type Stop } from './flight';
import { type ShieldLayout, type Spot, spotOf } from './spots';

export const SCORED_FRAMES = [0, 59] as const;
export const BLOCKED_FRAMES = [60, 120] as const;
export const SHOT_FRAME_RATE = 29.9700012207031;
export const SHOT_SPEED = 1.2;

/** Milliseconds from the start of the throw until so many frames have passed. */
export const timeOf = (frames: number) => (frames / SHOT_FRAME_RATE / SHOT_SPEED) * 1000;

/** A layer, and when its picture is seen. One whose picture is not seen stays in its place. */
export interface ThrowLayer<Layout extends ShieldLayout = ShieldLayout> {
  draft: LayerDraft;
  isShown: (shields: Layout, aim: Spot) => boolean;
  /** For a shield that just stands: whether there is one on its spot, hit or not. */
  isStanding?: (shields: ShieldLayout) => boolean;
}

const SHIELD_X: Record<Spot, number> = { left: 176, center: 540, right: 904 };
const SHIELD_Y = 568;
const BURST_Y = 552;

/** The shields come up one after the other. */
const RISE: Record<Spot, readonly [number, number, number]> = {
  center: [3, 9, 11],
  right: [5, 11, 13],
  left: [7, 13, 15],
};

const even = (percent: number) => [percent, percent, 100];

const rising = (spot: Spot, start = 0) => {
  const [begin, over, end] = RISE[spot];
  return [
    [start + begin, even(0)],
    [start + over, even(120)],
    [start + end, even(100)],
  ] as const;
};

export const FADE = keys([115, 100], [119, 0]);

const ball = (from: number, to: number, motion: Pick<LayerDraft, 'position' | 'scale' | 'rotation'>) =>
  imageLayer('shooting_ball', [724, 722], { id: 'ball_image', name: 'Ball.png', from, to, ...motion });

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
    // Its core is not its middle.
    anchor: [307, 255.5, 0],
    position: [x, BURST_Y, 0],
    scale: keys([95, even(30)], [99, even(111.87)], [103, even(90.337)]),
    rotation: keys([95, 0], [120, 3]),
    opacity: FADE,
  });

/** It stands until all is over. */
export const standingShield = (x: number, spot: Spot) =>
  shield({ from: 60, position: [x, SHIELD_Y, 0], scale: keys(...rising(spot, 60)), opacity: FADE });

/** It jumps at the ball and is shaken by the blow. */
const blockingShield = (spot: Spot) => {
  const x = SHIELD_X[spot];
  return shield({
    from: 60,
    to: 95,
    position: keys([76, [x, SHIELD_Y, 0]], [81, [x, 632, 0]], [86, [x, 632, 0]], [91, [x, SHIELD_Y, 0]]),
    scale: keys(...rising(spot, 60), [76, even(100)], [81, even(180)], [86, even(180)], [91, even(100)]),
    rotation: keys([88, 0], [91, 6.108], [93, -9.314], [95, -0.535]),
  });
};

const scoredShield = (spot: Spot): ThrowLayer => ({
  draft: shield({
    to: 60,
    position: [SHIELD_X[spot], SHIELD_Y, 0],
    scale: keys(...rising(spot)),
    opacity: keys([55, 100], [59, 0]),
  }),
  isShown: (shields) => shields[spot],
});

/** The hands go down before they throw. */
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

const scoredBall = (spot: Spot): ThrowLayer => ({
  draft: ball(0, 48, {
    position: flight([0, [552.5, 2016.5], [0, 0]], ...SCORED_WAYS[spot]),
    scale: keys([13.715, even(76.796)], [25.144, even(45.856)], [44.429, even(12.707)]),
    rotation: keys([25, 0], [45, 41.581]),
  }),
  isShown: (_, aim) => aim === spot,
});

interface BlockedWay {
  start: number;
  aim: number;
  contact: number;
  /** From the shield over the thrower's head, or past him. */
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

const BROKEN_X: Record<Spot, number> = { left: 178, center: 545, right: 913 };
const BURST_X: Record<Spot, number> = { left: 155, center: 522, right: 890 };

const blockedSpot = (spot: Spot): ThrowLayer[] => {
  const isBroken: ThrowLayer['isShown'] = (shields, aim) => shields[spot] && aim === spot;
  return [
    { draft: blockedBall(spot), isShown: (_, aim) => aim === spot },
    {
      draft: standingShield(SHIELD_X[spot], spot),
      isShown: (shields, aim) => shields[spot] && aim !== spot,
      isStanding: (shields) => shields[spot],
    },
    { draft: blockingShield(spot), isShown: isBroken },
    { draft: brokenShield(BROKEN_X[spot]), isShown: isBroken },
    { draft: burst(BURST_X[spot]), isShown: isBroken },
  ];
};

/** Top first. */
export const scoredLayers: readonly ThrowLayer[] = [
  ...(['left', 'right', 'center'] as const).map(scoredBall),
  ...(['center', 'left', 'right'] as const).map(scoredShield),
];

export const blockedLayers: readonly ThrowLayer[] = (['center', 'right', 'left'] as const).flatMap(blockedSpot);

/**
 * Both ways a shot can end are in every document, one after the other. Which pictures are seen depends on the shot, how they
 * move does not: so all documents share their layers, and a player need not work them out again.
 */
export const throwDocument = <Layout extends ShieldLayout>(
  layers: readonly ThrowLayer<Layout>[],
  pictures: Partial<Record<string, PictureName>> = {},
) => {
  const whole = lottieDocument({
    name: 'Throw_Animations',
    size: [1080, 1920],
    frames: [0, 120],
    rate: SHOT_FRAME_RATE,
    layers: layers.map(({ draft }) => draft),
  });
  const hidden = whole.layers.map((layer) => ({ ...layer, refId: '' }));
  return (shields: Layout, direction: number, ballPicture: PictureName): LottieDocument => ({
    ...whole,
    assets: whole.assets.map((asset) => ({
      ...asset,
      p: asset.id === 'ball_image' ? ballPicture : (pictures[asset.id] ?? asset.p),
    })),
    layers: whole.layers.map((layer, index) =>
      layers[index]?.isShown(shields, spotOf(direction)) ? layer : (hidden[index] ?? layer),
    ),
  });
};

/** The throw past the opponent's shields or into one of them; `direction` is 1 left, 2 centre, 3 right. */
export const throwAnimation = throwDocument([...scoredLayers, ...blockedLayers]);
