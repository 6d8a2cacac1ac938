import { builtOnce, easeOut, imageLayer, type Key, keys, linear, lottieDocument } from '../../ui';
import { heldBall, type JumpShot, shooterMotion } from './shooterAnimation';
import { onShooter, RING, SHOOTER, type Side, type Sight, SIZE, unenlarged } from './stage';

export const BALL = [29, 28] as const;

/** The most balls that fit into two rows. */
export const MOST_BALLS = 19;
const FIRST_ROW = [274.5, 302.75, 330.938, 359.062, 387.75, 416, 444.188, 472.312, 500.938, 529.562] as const;
const ROWS = [70.375, 100.375] as const;
/** Frames in which a ball appears, or leaves for a throw. */
const STEP = 5;
const FIRST_THROW = 99;

/** The frames in which the balls of a shooter line up. */
export const fillFrames = (balls: number) => [0, STEP * balls] as const;

/** The frames in which the first ball leaves and the others move up. */
export const throwFrames = (number: number) => {
  const first = FIRST_THROW + STEP * (number - 1);
  return [first, first + STEP] as const;
};

const restingPlace = (ball: number, thrown: number) => {
  const inSecondRow = ball > FIRST_ROW.length && thrown < FIRST_ROW.length;
  const place = inSecondRow || thrown === FIRST_ROW.length ? (ball - 1) % FIRST_ROW.length : ball - 1 - thrown;
  return [FIRST_ROW[place] ?? 0, ROWS[inSecondRow ? 1 : 0], 0];
};

const ballOfStrip = (ball: number) => {
  const appears = STEP * (ball - 1);
  const [x = 0, y = 0] = restingPlace(ball, 0);
  const moves = Array.from({ length: ball - 1 }, (_, thrown): Key[] => {
    const [leaves, rests] = throwFrames(thrown + 1);
    return [
      [leaves + 1, restingPlace(ball, thrown)],
      [rests, restingPlace(ball, thrown + 1)],
    ];
  });
  const [vanishes] = throwFrames(ball);
  return imageLayer('19_balls_2/ball', BALL, {
    name: 'ball.png',
    position: keys([appears, [x + 6, y, 0]], [appears + STEP, [x, y, 0]], ...moves.flat()),
    opacity: keys([appears, 0], [appears + STEP, 100], [vanishes, 100], [vanishes + 1, 0]),
  });
};

const strip = builtOnce((balls: number) =>
  lottieDocument({
    name: '19_balls_2',
    size: SIZE,
    frames: [0, throwFrames(MOST_BALLS)[1]],
    layers: Array.from({ length: balls }, (_, index) => ballOfStrip(index + 1)),
  }),
);

export const getBallsAnimation = (shots: number) => strip(Math.min(shots, MOST_BALLS));

export const SCORED = [1, 57] as const;
export const MISSED = [58, 104] as const;
/** Scored without touching the board. */
export const SWISHED = [105, 161] as const;

const JUMP_SHOT: JumpShot = { held: 4, bent: 17, released: 24, landed: 34 };

/** The scale of a ball at the basket, and in the shooter's hands. */
export const IN_PLAY = [88, 88, 100] as const;
export const inHands = ({ shooter }: Sight) => [88 * shooter, 88 * shooter, 100] as const;
/** Before, it lies larger among the others. */
export const inStrip = ({ zoom }: Sight) => [100 / zoom, 100 / zoom, 100] as const;

/** The ball's path from the strip into the shooter's hands and to `to`; `top` is the height towards which the curve bends. */
export const thrownFrom = (
  { distance, zoom, shooter }: Sight,
  start: number,
  shot: JumpShot,
  to: readonly number[],
  top: number,
): Key[] => {
  const x = RING[0] + distance;
  const [besides, y] = unenlarged(zoom, FIRST_ROW[0] - SHOOTER, ROWS[0]);
  return [
    [start, [x + besides, y, 0], easeOut],
    ...heldBall(shot).map(([frame, ...hands]): Key => {
      const [aside, height] = onShooter(shooter, ...hands);
      const place = [x + aside, height, 0];
      return frame === shot.released
        ? thrown(start + frame, place, to, onShooter(shooter, 0, top)[1])
        : [start + frame, place];
    }),
  ];
};

/** The last key of a path that ends in the shooter's hands. */
export const released = (path: readonly Key[]): Key => path.at(-1) ?? [0, [0, 0, 0]];

/** A curved path through the air; `top` is the height towards which it bends. */
export const thrown = (frame: number, from: readonly number[], to: readonly number[], top: number): Key => {
  const middle = [((from[0] ?? 0) + (to[0] ?? 0)) / 2, top, 0];
  const pull = (end: readonly number[]) => middle.map((value, axis) => ((value - (end[axis] ?? 0)) * 2) / 3);
  return [frame, from, linear, { to: pull(from), ti: pull(to) }];
};

/** How visible the pictures are that follow a flying ball, in percent; each is a frame later than the one before. */
const TRAIL = [56, 44, 34, 25, 17, 10] as const;

/** The trails of balls that fly one after the other, each from its first key to its second. */
export const trails = (flights: readonly (readonly [from: Key, to: Key])[]) =>
  TRAIL.map((opacity, index) => {
    const late = index + 1;
    const each = (pick: (from: Key, to: Key) => Key[]) =>
      keys(...flights.flatMap(([from, to]) => pick(from, to).map(([frame, ...rest]): Key => [frame + late, ...rest])));
    return imageLayer('19_balls_2/ball', BALL, {
      name: `trail ${late}`,
      opacity: each(([leaves], [arrives]) => [
        [leaves, 0],
        [leaves + 1, opacity],
        [arrives - 1, opacity],
        [arrives, 0],
      ]),
      scale: IN_PLAY,
      position: each((from, to) => [from, to]),
    });
  });

/** The ring sways at the frames `hits`, and the net bulges at the frames `falls`, when a ball falls through. */
export const basketLayers = (colour: Side, hits: readonly number[], falls: readonly number[]) => ({
  net: imageLayer(`${colour}BasketNet`, [37, 40], {
    name: 'net',
    anchor: [18.5, -4.5, 0],
    position: [RING[0], RING[1] - 5.5, 0],
    scale: keys(
      ...falls.flatMap((frame): Key[] => [
        [frame, [100, 100, 100]],
        [frame + 2, [122, 84, 100]],
        [frame + 4, [112, 116, 100]],
        [frame + 6, [92, 92, 100]],
        [frame + 9, [100, 100, 100]],
      ]),
    ),
  }),
  basket: imageLayer(`${colour}Basket`, [70, 106], {
    name: 'basket',
    position: [54, 57.25],
    rotation: keys(
      ...hits.flatMap((frame): Key[] => [
        [frame, 0],
        [frame + 3, -3.4],
        [frame + 6, 1.4],
        [frame + 8, 0],
      ]),
    ),
  }),
});

const GLASS = [52, 48, 0] as const;
const IN_RING = [RING[0], RING[1] - 1, 0] as const;
const BELOW = [RING[0], 146, 0] as const;
const RIM = [92, 62, 0] as const;
const COMES_BACK = [150, 136, 0] as const;

/** `arrives` and `gone`: frames from the start of the throw until the ball is at the basket, and until it has vanished. */
const ball = (sight: Sight, name: string, start: number, arrives: number, gone: number, flight: readonly Key[]) =>
  imageLayer('19_balls_2/ball', BALL, {
    name,
    opacity: keys([start - 1, 0], [start, 100], [start + gone - 3, 100], [start + gone, 0]),
    rotation: keys([start + JUMP_SHOT.released, 3], [start + arrives, -190], [start + gone, -130]),
    scale: keys(
      [start, inStrip(sight)],
      [start + JUMP_SHOT.held, inHands(sight)],
      [start + JUMP_SHOT.released, inHands(sight)],
      [start + arrives, IN_PLAY],
    ),
    position: keys(...flight),
  });

const throwBoard = (colour: Side, sight: Sight) => {
  const { net, basket } = basketLayers(colour, [40, 93], [44, 147]);
  const from = (start: number, to: readonly number[], top: number) => thrownFrom(sight, start, JUMP_SHOT, to, top);
  const missed = from(MISSED[0], RIM, -40);
  const scored = from(SCORED[0], GLASS, -46);
  const clean = from(SWISHED[0], IN_RING, -56);
  return lottieDocument({
    name: 'live_throws_left_board',
    size: SIZE,
    frames: [0, SWISHED[1] + 1],
    layers: [
      ball(sight, 'missed ball', MISSED[0], 35, 46, [...missed, thrown(93, RIM, COMES_BACK, -16), [104, COMES_BACK]]),
      net,
      ball(sight, 'scored ball', SCORED[0], 39, 50, [...scored, [40, GLASS, easeOut], [44, IN_RING], [51, BELOW]]),
      ball(sight, 'clean ball', SWISHED[0], 42, 51, [...clean, [147, IN_RING], [155, BELOW]]),
      ...trails([
        [released(scored), [40, GLASS]],
        [released(missed), [93, RIM]],
        [released(clean), [147, IN_RING]],
      ]),
      basket,
    ],
  });
};

/** The baskets of both colours. */
export const throwBoards = builtOnce((sight: Sight) => ({
  blue: throwBoard('blue', sight),
  red: throwBoard('red', sight),
}));
export const THROW = shooterMotion(JUMP_SHOT);
