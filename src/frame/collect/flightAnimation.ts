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
  /** Its size when it appears, and the largest, which it has at this frame; in percent. */
  grows: readonly [from: number, frame: number, to: number];
  /** It shrinks again to this size until this frame. */
  shrinks?: readonly [frame: number, to: number];
  /** Offset from the start at which it hovers between the frames `from` and `to`. */
  hover: Point;
  from: number;
  to: number;
  /** By how much it sinks before it flies off. */
  sinks: number;
  lands: number;
}

const SPRITES: readonly Sprite[] = [
  { grows: [10, 5, 104.348], shrinks: [7, 87.91], hover: [-19.5, 20], from: 6.956, to: 10, sinks: 29, lands: 19 },
  { grows: [80, 2.105, 110], hover: [142.5, -20], from: 6.316, to: 12, sinks: 27, lands: 21 },
  { grows: [80, 3.368, 110], hover: [-102, 123], from: 5.052, to: 9, sinks: 33, lands: 20 },
  { grows: [70, 5.052, 110], hover: [-73.5, -106.5], from: 6.316, to: 7, sinks: 45, lands: 18 },
  { grows: [0, 2.358, 30], hover: [31, -31.5], from: 5.052, to: 9, sinks: 22.5, lands: 20 },
  { grows: [20, 6.316, 70], hover: [44.5, 65.5], from: 6.316, to: 8, sinks: 35, lands: 18 },
  { grows: [10, 6.399, 60], hover: [-98.5, -3.5], from: 8, to: 12, sinks: 31, lands: 22 },
];
/** Frames in which it sinks. */
const SINKING = 3;

const STRAIGHT = { to: [0, 0, 0], ti: [0, 0, 0] };
const evenly = (frame: number, percent: number): Key => [frame, [percent, percent, 100]];

const spriteLayer = (sprite: Sprite, index: number, start: Point, target: Point, picture: PictureName): LayerDraft => {
  const { grows, shrinks, hover, from, to, sinks, lands } = sprite;
  const [small, grown, large] = grows;
  const leaves = to + SINKING;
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
    rotation: keys([0, 0], [from, lean * 0.6], [leaves, -lean * 0.4], [(leaves + lands) / 2, lean], [lands, 0]),
    position: keys(
      [0, at(0), linear, STRAIGHT],
      ...burst,
      [from, at(1), linear, STRAIGHT],
      [to, at(1), linear, STRAIGHT],
      // The copies swing out to their own side and meet on the counter.
      [leaves, at(1, sinks), linear, { to: [hover[0], -hover[1] / 2, 0], ti: [hover[0] / 2, 60, 0] }],
      [lands, [...target, 0]],
    ),
    scale: keys(
      evenly(0, small),
      evenly(grown, large),
      ...(shrinks ? [evenly(...shrinks)] : []),
      evenly(to, shrinks?.[1] ?? large),
      evenly(lands, 50),
    ),
  });
};

/** The width and height of the glow. */
const GLOW = 729;

/** Flares up where a flight starts. All flights share this document, since Android keeps the last 20 with their pictures. */
export const glowAnimation = lottieDocument({
  name: 'Collect_Glow',
  size: [GLOW, GLOW],
  frames: [0, FRAMES],
  layers: [
    imageLayer('collect/glow', [GLOW, GLOW], {
      name: 'White_Effect',
      anchor: [388.5, 336.5, 0],
      position: [GLOW / 2, GLOW / 2, 0],
      opacity: keys([16, 80], [22, 0]),
      rotation: keys([0, 0], [72, 75.12]),
      scale: keys([0, [0, 0, 100]], [3.7890625, [60, 60, 100]]),
    }),
  ],
});

/** Where the glow lies on the screen when a flight starts from this rectangle. */
export const glowPlace = ({ pageX, pageY, width, height }: Layout, screen: Screen) => {
  const side = (GLOW * screen.width) / DOCUMENT_WIDTH;
  return { left: pageX + (width - side) / 2, top: pageY + (height - side) / 2, width: side, height: side };
};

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
    layers: SPRITES.slice(0, Math.max(0, amount)).map((sprite, index) =>
      spriteLayer(sprite, index, start, target, picture),
    ),
  });
