import type { PictureName } from '../../core';
import { easeIn, easeInOut, easeOut, imageLayer, type Key, keys, lottieDocument } from '../../ui';
import { SHOOTER, type Side, SIZE } from './stage';

const POSES = ['waits', 'holds', 'jumps', 'follows', 'cheers', 'mourns'] as const;
type Pose = (typeof POSES)[number];

const PLACE = [SHOOTER, 104.5] as const;
const BODY = [174.3, 210] as const;
/** By so much he bends his knees, jumps, and leaps for joy. */
export const DIP = 6;
const LIFT = 24;
const LEAP = 15;

/** Frames of one throw: he has the ball, bends his knees, lets it go at the top of his jump, lands, lets his arms sink. */
export interface JumpShot {
  held: number;
  bent: number;
  released: number;
  landed: number;
  rested: number;
}

/** A throw that begins at this frame, and how he takes its end. */
export interface ThrowOfShooter {
  start: number;
  ending?: readonly [frame: number, pose: 'cheers' | 'mourns'];
}

const posesOf = (
  shot: JumpShot,
  { start, ending }: ThrowOfShooter,
): readonly (readonly [frame: number, pose: Pose])[] => [
  [start, 'waits'],
  [start + shot.held - 1, 'holds'],
  [start + shot.bent + 3, 'jumps'],
  [start + shot.released, 'follows'],
  [start + shot.rested, 'waits'],
  ...(ending ? [[start + ending[0], ending[1]] as const] : []),
];

const heightsOf = ({ bent, released, landed }: JumpShot, { start, ending }: ThrowOfShooter): Key[] => {
  const at = (frame: number, down: number, easing: Key[2]): Key => [
    start + frame,
    [PLACE[0], PLACE[1] + down, 0],
    easing,
  ];
  const [end = 0, pose] = ending ?? [];
  const leap = (after: number, index: number) => at(end + after, index % 2 ? -LEAP : 0, index % 2 ? easeIn : easeOut);
  return [
    at(bent - 6, 0, easeInOut),
    at(bent, DIP, easeIn),
    at(released, -LIFT, easeOut),
    at(released + 2, -LIFT, easeIn),
    at(landed, DIP, easeOut),
    at(landed + 6, 0, 'hold'),
    ...(pose === 'cheers' ? [0, 5, 11, 16, 22, 27, 33].map(leap) : []),
  ];
};

/** How many different people there are. */
const PEOPLE = [1, 2] as const;

const shooterDocument = (
  person: (typeof PEOPLE)[number],
  side: Side,
  shot: JumpShot,
  throws: readonly ThrowOfShooter[],
) => {
  const poses = throws.flatMap((one) => posesOf(shot, one));
  const position = keys(...throws.flatMap((one) => heightsOf(shot, one)));
  const shown = POSES.filter((pose) => poses.some(([, each]) => each === pose));
  const layer = (pose: Pose) => {
    const name: PictureName = `shooter_${person}_${pose}_${side}`;
    return imageLayer(name, BODY, {
      position,
      opacity: keys(
        [0, pose === 'waits' ? 100 : 0, 'hold'],
        // The last pose stays for a moment below the next one: between them nobody can be seen through.
        ...poses.map(([frame, each]): Key => (pose === each ? [frame, 100, 'hold'] : [frame + 1, 0, 'hold'])),
      ),
    });
  };
  return lottieDocument({
    name: 'shooter',
    size: SIZE,
    frames: [0, 2 * (throws.at(-1)?.start ?? 0)],
    layers: shown.map(layer),
  });
};

/** Everybody who may shoot for a side. */
export const shooterDocuments = (shot: JumpShot, ...throws: readonly ThrowOfShooter[]) => {
  const ofSide = (side: Side) => PEOPLE.map((person) => shooterDocument(person, side, shot, throws));
  return { blue: ofSide('blue'), red: ofSide('red') };
};
