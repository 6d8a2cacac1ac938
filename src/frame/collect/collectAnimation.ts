import type { Layout, PictureName } from '../../core';
import {
  imageLayer,
  type Key,
  keys,
  type LayerDraft,
  linear,
  type LottieDocument,
  lottieDocument,
  type Vector,
} from '../../ui';

/** The document is as wide as the screen, whatever its size in points. */
const DOCUMENT_WIDTH = 1080;
const FRAMES = 23;

type Point = readonly [x: number, y: number];

export interface Screen {
  width: number;
  height: number;
}

/** Converts the centre of a rectangle on screen to the document's coordinates. */
export const getItemPosition = ({ pageX, pageY, width, height }: Layout, screen: Screen): Point => {
  const scale = DOCUMENT_WIDTH / screen.width;
  return [(pageX + width / 2) * scale, (pageY + height / 2) * scale];
};

interface Sprite {
  /** Percent at each frame. */
  scale: readonly (readonly [frame: number, percent: number])[];
  /** Offset from the start at which it hovers between the frames `from` and `to`. */
  hover: Point;
  from: number;
  to: number;
  /** Before it flies off, it sinks to this depth at this frame. */
  drop: readonly [frame: number, depth: number];
  lands: number;
}

const SPRITES: readonly Sprite[] = [
  {
    scale: [
      [0, 10],
      [5, 104.348],
      [7, 87.91],
      [10, 87.91],
    ],
    hover: [-19.5, 20],
    from: 6.956,
    to: 10,
    drop: [13, 29],
    lands: 19,
  },
  {
    scale: [
      [0, 80],
      [2.105, 110],
      [12, 110],
    ],
    hover: [142.5, -20],
    from: 6.316,
    to: 12,
    drop: [15, 27],
    lands: 21,
  },
  {
    scale: [
      [0, 80],
      [3.368, 110],
      [9, 110],
    ],
    hover: [-102, 123],
    from: 5.052,
    to: 9,
    drop: [12, 33],
    lands: 20,
  },
  {
    scale: [
      [0, 70],
      [5.052, 110],
      [7, 110],
    ],
    hover: [-73.5, -106.5],
    from: 6.316,
    to: 7,
    drop: [10, 45],
    lands: 18,
  },
  {
    scale: [
      [0, 0],
      [2.358, 30],
      [9, 30],
    ],
    hover: [31, -31.5],
    from: 5.052,
    to: 9,
    drop: [12, 22.5],
    lands: 20,
  },
  {
    scale: [
      [0, 20],
      [6.316, 70],
      [8, 70],
    ],
    hover: [44.5, 65.5],
    from: 6.316,
    to: 8,
    drop: [11, 35],
    lands: 18,
  },
  {
    scale: [
      [0, 10],
      [6.399, 60],
      [12, 60],
    ],
    hover: [-98.5, -3.5],
    from: 8,
    to: 12,
    drop: [15, 31],
    lands: 22,
  },
];

const STRAIGHT = { to: [0, 0, 0], ti: [0, 0, 0] };
const evenly = (frame: number, percent: number): Key => [frame, [percent, percent, 100]];

const spriteLayer = (sprite: Sprite, index: number, start: Point, target: Point, picture: PictureName): LayerDraft => {
  const { scale, hover, from, to, drop, lands } = sprite;
  const at = (share: number, depth = 0): Vector => [
    start[0] + hover[0] * share,
    start[1] + hover[1] * share + depth,
    0,
  ];
  const burst: Key[] =
    index === 0
      ? []
      : [
          [from / 3, at(0.7), linear, STRAIGHT],
          [(from * 2) / 3, at(1.15), linear, STRAIGHT],
        ];
  const lean = index % 2 ? 38.932 : -42.71;
  return imageLayer(picture, [100, 100], {
    name: 'Skill',
    opacity: keys([lands, 100], [lands + 1, 0]),
    rotation: keys([0, 0], [from, lean * 0.6], [drop[0], -lean * 0.4], [(drop[0] + lands) / 2, lean], [lands, 0]),
    position: keys(
      [0, at(0), linear, STRAIGHT],
      ...burst,
      [from, at(1), linear, STRAIGHT],
      [to, at(1), linear, STRAIGHT],
      // The copies swing out to their own side and meet on the counter.
      [drop[0], at(1, drop[1]), linear, { to: [hover[0], -hover[1] / 2, 0], ti: [hover[0] / 2, 60, 0] }],
      [lands, [...target, 0]],
    ),
    scale: keys(...scale.map(([frame, percent]) => evenly(frame, percent)), evenly(lands, 50)),
  });
};

const glowLayer = (start: Point): LayerDraft =>
  imageLayer('collect/glow', [729, 729], {
    name: 'White_Effect',
    anchor: [388.5, 336.5, 0],
    position: [...start, 0],
    opacity: keys([16, 80], [22, 0]),
    rotation: keys([0, 0], [72, 75.12]),
    scale: keys([0, [0, 0, 100]], [3.7890625, [60, 60, 100]]),
  });

/** One flight: up to seven copies burst out of the start and land on the target. */
export const collectAnimation = (
  start: Point,
  target: Point,
  amount = SPRITES.length,
  picture: PictureName,
  { width, height }: Screen,
): LottieDocument =>
  lottieDocument({
    name: 'Collect_Animation',
    size: [DOCUMENT_WIDTH, Math.round((DOCUMENT_WIDTH * height) / width)],
    frames: [0, FRAMES],
    layers: [
      ...SPRITES.slice(0, Math.max(0, amount)).map((sprite, index) =>
        spriteLayer(sprite, index, start, target, picture),
      ),
      glowLayer(start),
    ],
  });
