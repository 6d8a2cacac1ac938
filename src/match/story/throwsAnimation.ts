import { easeIn, easeInOut, easeOut, imageLayer, type Key, keys, linear, lottieDocument } from '../../ui';

/** The strip of balls and the board lie over each other: the ball that is thrown starts where the strip's first one stood. */
export const SIZE = [559, 116] as const;
export const THROWS_RATIO = SIZE[0] / SIZE[1];
export const BALL = [29, 28] as const;

/** More do not fit into two rows. */
export const MOST_BALLS = 19;
const FIRST_ROW = [274.5, 302.75, 330.938, 359.062, 387.75, 416, 444.188, 472.312, 500.938, 529.562];
const ROWS = [70.375, 100.375] as const;
/** Frames for each ball that comes, and for each one that goes. */
const STEP = 5;
const FIRST_THROW = 99;

/** The balls of one shooter line up, beginning next to the middle. */
export const fillFrames = (balls: number) => [0, STEP * balls] as const;

/** The first ball leaves for the throw, and the others move up. */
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

const strips = new Map<number, ReturnType<typeof lottieDocument>>();

export const getBallsAnimation = (shots: number) => {
  const balls = Math.min(shots, MOST_BALLS);
  const strip =
    strips.get(balls) ??
    lottieDocument({
      name: '19_balls_2',
      size: SIZE,
      frames: [0, 190],
      layers: Array.from({ length: balls }, (_, index) => ballOfStrip(index + 1)),
    });
  strips.set(balls, strip);
  return strip;
};

export const SCORED = [1, 57] as const;
export const MISSED = [58, 104] as const;

/** From the strip to the throwing hand, where it waits for a moment. */
const runUp = (frame: number): Key[] => [
  [frame, [274.5, ROWS[0], 0], easeOut],
  [frame + 4, [174, 37, 0], 'hold'],
];

export type BasketColour = 'blue' | 'red';

/** The ring sways at these frames, four after each hit, and the net swings out with a ball that has fallen through. */
export const basketLayers = (colour: BasketColour, hits: readonly number[], falls: readonly number[]) => ({
  net: imageLayer(`${colour}BasketNet`, [37, 40], {
    name: 'net',
    anchor: [18.25, -4.5, 0],
    position: [70, 71.25, 0],
    scale: keys(
      ...falls.flatMap((frame): Key[] => [
        [frame, [-100, 100, 100]],
        [frame + 2, [-100, 64, 100]],
        [frame + 4, [-100, 112, 100]],
        [frame + 8, [-100, 100, 100]],
      ]),
    ),
  }),
  basket: imageLayer(`${colour}Basket`, [70, 106], {
    name: 'basket',
    position: [54, 57.25, 0],
    scale: [-100, 100, 100],
    rotation: keys(
      ...hits.flatMap((frame): Key[] => [
        [frame, 0],
        [frame + 4, -2.141],
        [frame + 8, 0],
      ]),
    ),
  }),
});

const throwBoard = (colour: BasketColour) => {
  const { net, basket } = basketLayers(colour, [40, 93], [44]);
  return lottieDocument({
    name: 'live_throws_left_board',
    size: SIZE,
    frames: [0, 105],
    layers: [
      imageLayer('19_balls_2/ball', BALL, {
        name: 'missed ball',
        opacity: keys([57, 0], [58, 100], [101, 100], [104, 0]),
        rotation: keys([82, 3], [93, -160], [104, -60]),
        position: keys(
          ...runUp(58),
          [82, [174, 37, 0], easeOut],
          [87, [134, 12, 0], easeIn],
          [93, [95, 60, 0], easeOut],
          [97, [124, 48, 0], easeIn],
          [104, [170, 160, 0]],
        ),
      }),
      net,
      imageLayer('19_balls_2/ball', BALL, {
        name: 'scored ball',
        opacity: keys([0, 0], [1, 100], [48, 100], [51, 0]),
        rotation: keys([25, 3], [40, -190], [48, -230]),
        position: keys(
          ...runUp(1),
          [25, [174, 37, 0], easeOut],
          [32, [112, 6, 0], easeIn],
          [40, [47.5, 55, 0], easeInOut],
          [44, [70, 72.5, 0], linear],
          [48, [70, 130, 0]],
        ),
      }),
      basket,
    ],
  });
};

/** The basket stands at the left; for a shooter of the home side the whole is mirrored. */
export const throwBoards = { blue: throwBoard('blue'), red: throwBoard('red') };
