import type { PlayStory, Throw } from '../../protocol';
import { easeIn, easeInOut, easeOut, imageLayer, type Key, keys, lottieDocument } from '../../ui';
import { BALL, basketLayers, type BasketColour, SIZE } from './throwsAnimation';

/** A basket is worth at most this. */
const MOST_POINTS = 3;

/**
 * The shot that decides the match, counted from 1 over all shooters: the one that brings the lead, or the last one, when it
 * could have saved the match and did not. 0 if everything was decided before.
 */
export const findDecidingShot = (story: PlayStory, shooters: readonly Throw[]) => {
  const shots = shooters.flatMap(({ points }) => points);
  const [own, others] =
    story.homePossession > story.awayPossession
      ? [story.homePoints, story.awayPoints]
      : [story.awayPoints, story.homePoints];
  let before = own - shots.reduce((sum, points) => sum + points, 0);
  if (before > others || own === others) return 0;
  if (own < others) return shots.at(-1) === 0 && others - own <= MOST_POINTS ? shots.length : 0;
  return 1 + shots.findIndex((points) => (before += points) > others);
};

/** Frames from the pick-up to the end; a miss follows in the same document. */
const LENGTH = 114;
const FALLS = 96;
/** Shares of the whole, for what moves beside the ball. */
export const JUMP = 32 / LENGTH;
export const TOUCH = 58 / LENGTH;
export const FALL = FALLS / LENGTH;
export const DECIDING_SECONDS = LENGTH / 30;

/** He bounces the ball, takes a breath, jumps; it dances on the ring, stands still on its edge, and tips over. */
const flight = (start: number, end: readonly Key[]) => {
  const at = (frame: number, x: number, y: number, easing?: Key[2]): Key => [start + frame, [x, y, 0], easing];
  return keys(
    at(0, 274.5, 70.375, easeOut),
    at(4, 172, 44, easeIn),
    at(9, 164, 98, easeOut),
    at(14, 168, 52, easeIn),
    at(19, 162, 98, easeOut),
    at(24, 174, 37, 'hold'),
    at(30, 174, 37, easeOut),
    at(34, 172, 18, easeOut),
    at(44, 112, -24, easeIn),
    at(53, 48, 50, easeOut),
    at(58, 70, 24, easeIn),
    at(63, 88, 53, easeOut),
    at(67, 74, 38, easeIn),
    at(71, 58, 53, easeInOut),
    at(77, 84, 53, easeInOut),
    at(80, 86, 52, easeInOut),
    at(88, 87, 52, easeInOut),
    at(92, 85, 52, easeIn),
    ...end.map(([frame, ...rest]): Key => [start + frame, ...rest]),
  );
};

const ball = (name: string, start: number, end: readonly Key[]) =>
  imageLayer('19_balls_2/ball', BALL, {
    name,
    opacity: keys([start - 1, 0], [start, 100], [start + FALLS + 7, 100], [start + FALLS + 10, 0]),
    rotation: keys(
      [start + 34, 0],
      [start + 53, -260],
      [start + 71, -330],
      [start + 77, -250],
      [start + 88, -246],
      [start + FALLS + 8, -300],
    ),
    position: flight(start, end),
  });

const MISS = LENGTH + 1;

const decidingBoard = (colour: BasketColour) => {
  const hits = [53, 63, 72].flatMap((frame) => [frame, MISS + frame]).sort((one, other) => one - other);
  const { net, basket } = basketLayers(colour, hits, [FALLS]);
  return lottieDocument({
    name: 'deciding_throw',
    size: SIZE,
    frames: [0, 2 * LENGTH + 2],
    layers: [
      ball('missed ball', MISS, [
        [FALLS, [104, 60, 0], easeIn],
        [FALLS + 10, [134, 150, 0]],
      ]),
      net,
      ball('scored ball', 0, [
        [FALLS, [70, 66, 0], easeIn],
        [FALLS + 6, [70, 130, 0]],
      ]),
      basket,
    ],
  });
};

export const decidingBoards = { blue: decidingBoard('blue'), red: decidingBoard('red') };
export const DECIDING_SCORED = [0, LENGTH] as const;
export const DECIDING_MISSED = [MISS, MISS + LENGTH] as const;
