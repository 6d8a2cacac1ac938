import type { PictureName } from '../../core';
import {
  type Easing,
  easeIn,
  easeInOut,
  easeOut,
  even,
  imageLayer,
  type Key,
  keys,
  type LottieAsset,
  lottieDocument,
} from '../../ui';
import { CARDS_ANIMATION_CONFIG, CARDS_FRAME_RATE } from './deals';

const SIZE = [1080, 460] as const;
const CARD = [310, 414] as const;
const JACKPOT = [681, 408] as const;
const GLOW = [729, 729] as const;
const PLACES = [218, 542, 866] as const;
const [, MIDDLE] = PLACES;
const FLOOR = 230;
const END = 308;

/** Fast start, slow end. */
const spring: Easing = [0.12, 0.6, 0.35, 1];

interface Deal {
  /** The frame at which each card begins to turn. */
  turns: readonly [number, number, number];
  /** The frame from which the third card keeps the player in suspense. */
  waits?: number;
  /** The frame at which three equal cards merge. */
  jackpot?: number;
  closes: number;
}

const closing = (type: keyof typeof CARDS_ANIMATION_CONFIG) => CARDS_ANIMATION_CONFIG[type].end[0];

const DEALS: readonly Deal[] = [
  { turns: [4, 7, 10], closes: closing(1) },
  { turns: [58, 61, 84], waits: 71, closes: closing(2) },
  { turns: [126, 130, 159], waits: 139, jackpot: 173, closes: closing(3) },
  { turns: [227, 230, 249], waits: 239, jackpot: 261, closes: closing(4) },
];

/** Frames from the start of a turn until the card stands on its edge. */
const EDGE = 3;
/** Frames from the start of the merging until the jackpot has replaced the cards. */
const MERGE = 6;

interface Tracks {
  position: Key[];
  rotation: Key[];
  back: Key[];
  backOpacity: Key[];
  face: Key[];
  faceOpacity: Key[];
}

/** The keyframes of one card in one deal: it jumps, turns in the air, lands and settles. */
const dealCard = (deal: Deal, card: 0 | 1 | 2): Tracks => {
  const { turns, waits, jackpot, closes } = deal;
  const at = turns[card];
  const x = PLACES[card];
  const isAwaited = waits !== undefined && card === 2;
  const jump = isAwaited ? 44 : 26;
  const position: Key[] = [
    [at, [x, FLOOR, 0], easeOut],
    [at + EDGE, [x, FLOOR - jump, 0], easeIn],
    [at + 2 * EDGE, [x, FLOOR + 5, 0], easeOut],
    [at + 2 * EDGE + 3, [x, FLOOR, 0]],
  ];
  const rotation: Key[] = [];
  const back: Key[] = [[at, even(100), easeIn]];
  const backOpacity: Key[] = [
    [at, 100, 'hold'],
    [at + EDGE, 0, 'hold'],
  ];
  const face: Key[] = [
    [at + EDGE, [0, 110, 100], easeOut],
    [at + 2 * EDGE, isAwaited ? even(112) : even(106), easeInOut],
    [at + 2 * EDGE + 2, even(97), easeInOut],
    [at + 2 * EDGE + 4, even(100)],
  ];
  const faceOpacity: Key[] = [
    [at, 0, 'hold'],
    [at + EDGE, 100, 'hold'],
  ];

  if (isAwaited) {
    // The waiting card trembles more and more, and grows.
    const shakes = Math.floor((at - waits) / 2);
    rotation.push([waits, 0]);
    for (let shake = 1; shake < shakes; shake++) {
      const force = 0.8 + (3.2 * shake) / shakes;
      rotation.push([waits + 2 * shake, shake % 2 ? force : -force]);
    }
    rotation.push([at, 0]);
    back.unshift([waits, even(100), easeInOut]);
    back[1] = [at, even(108), easeIn];
    position.unshift([waits, [x, FLOOR, 0], easeInOut]);
    position[1] = [at, [x, FLOOR - 8, 0], easeOut];
  } else if (waits !== undefined) {
    // The open cards pulse meanwhile.
    for (let beat = waits + 1; beat + 6 <= turns[2]; beat += 9) {
      face.push([beat, even(100), easeOut], [beat + 2, even(105), easeInOut], [beat + 6, even(100)]);
    }
  }
  back.push([at + EDGE, [0, 110, 100], 'hold']);

  if (jackpot === undefined) {
    const returns = closes + 2 * card;
    face.push([returns, even(100), easeIn], [returns + EDGE, [0, 108, 100], 'hold']);
    faceOpacity.push([returns + EDGE, 0, 'hold']);
    back.push(
      [returns + EDGE, [0, 108, 100], easeOut],
      [returns + 2 * EDGE, even(104), easeInOut],
      [returns + 2 * EDGE + 3, even(100), 'hold'],
    );
    backOpacity.push([returns + EDGE, 100, 'hold']);
    position.push(
      [returns, [x, FLOOR, 0], easeOut],
      [returns + EDGE, [x, FLOOR - 14, 0], easeIn],
      [returns + 2 * EDGE, [x, FLOOR, 0], 'hold'],
    );
  } else {
    face.push([jackpot, even(100), easeOut], [jackpot + 2, even(110), easeIn], [jackpot + MERGE, even(52), 'hold']);
    faceOpacity.push([jackpot + MERGE - 1, 100], [jackpot + MERGE, 0, 'hold']);
    position.push([jackpot + 2, [x, FLOOR, 0], easeIn], [jackpot + MERGE, [MIDDLE, FLOOR, 0], 'hold']);
    // The new cards come from where the jackpot was.
    const dealt = closes + 5;
    backOpacity.push([dealt - 1, 0], [dealt + 1, 100, 'hold']);
    back.push([dealt, even(45), spring], [dealt + 8, even(103), easeInOut], [dealt + 11, even(100), 'hold']);
    position.push([dealt, [MIDDLE, FLOOR, 0], spring], [dealt + 9, [x, FLOOR, 0], 'hold']);
  }
  return { position, rotation, back, backOpacity, face, faceOpacity };
};

const CARDS = ([0, 1, 2] as const).map((card) => {
  const deals = DEALS.map((deal) => dealCard(deal, card));
  const track = (name: keyof Tracks) => keys(...deals.flatMap((deal) => deal[name]));
  return {
    position: track('position'),
    rotation: card === 2 ? track('rotation') : 0,
    back: track('back'),
    backOpacity: track('backOpacity'),
    face: track('face'),
    faceOpacity: track('faceOpacity'),
  };
});

/** A light grows behind the waiting card. */
const tension = DEALS.flatMap(({ waits, turns }): Key[] =>
  waits === undefined
    ? []
    : [
        [waits, 0],
        [turns[2], 90],
        [turns[2] + 3, 100, easeOut],
        [turns[2] + 9, 0, 'hold'],
      ],
);
const tensionSize = DEALS.flatMap(({ waits, turns }): Key[] =>
  waits === undefined
    ? []
    : [
        [waits, even(55), easeIn],
        [turns[2], even(88), easeOut],
        [turns[2] + 9, even(125), 'hold'],
      ],
);

/** The backs of the cards and the empty places under them. */
export const cardsAnimation = lottieDocument({
  name: 'Cards_Animation',
  size: SIZE,
  frames: [0, END],
  rate: CARDS_FRAME_RATE,
  layers: [
    ...CARDS.map(({ position, rotation, back, backOpacity }) =>
      imageLayer('card_back', CARD, { id: 'back', position, rotation, scale: back, opacity: backOpacity }),
    ).toReversed(),
    imageLayer('collect/glow', GLOW, {
      id: 'glow',
      position: [PLACES[2], FLOOR, 0],
      scale: keys(...tensionSize),
      opacity: keys(...tension),
    }),
    ...PLACES.map((x) => imageLayer('card_empty', CARD, { id: 'empty', position: [x, FLOOR, 0] })),
  ],
});

const jackpots = DEALS.flatMap(({ jackpot, closes }) =>
  jackpot === undefined ? [] : [{ pop: jackpot + MERGE - 1, closes }],
);

const burst = {
  scale: keys(
    ...jackpots.flatMap(({ pop, closes }): Key[] => [
      [pop, even(30), easeOut],
      [pop + 4, even(116), easeInOut],
      [pop + 7, even(95), easeInOut],
      [pop + 10, even(100), easeInOut],
      [closes, even(104), easeOut],
      [closes + 2, even(110), easeIn],
      [closes + 6, even(20), 'hold'],
    ]),
  ),
  opacity: keys(
    ...jackpots.flatMap(({ pop, closes }): Key[] => [
      [pop - 1, 0],
      [pop + 1, 100, 'hold'],
      [closes + 4, 100],
      [closes + 6, 0, 'hold'],
    ]),
  ),
};

const rays = {
  rotation: keys(
    ...jackpots.flatMap(({ pop, closes }): Key[] => [
      [pop, 0],
      [closes + 6, 50, 'hold'],
    ]),
  ),
  scale: keys(
    ...jackpots.flatMap(({ pop, closes }): Key[] => [
      [pop, even(30), easeOut],
      [pop + 5, even(150), easeInOut],
      [closes, even(118), easeIn],
      [closes + 6, even(40), 'hold'],
    ]),
  ),
  opacity: keys(
    ...jackpots.flatMap(({ pop, closes }): Key[] => [
      [pop - 1, 0],
      [pop + 1, 100, easeInOut],
      [pop + 12, 55],
      [closes + 1, 55],
      [closes + 6, 0, 'hold'],
    ]),
  ),
};

/** The faces of the cards, and the jackpot. It lies over the other document and plays in step with it. */
export const outcomesAnimation = lottieDocument({
  name: 'Outcomes_Animation',
  size: SIZE,
  frames: [0, END],
  rate: CARDS_FRAME_RATE,
  layers: [
    imageLayer('jackpot_skill', JACKPOT, { id: 'jackpot', position: [MIDDLE, FLOOR, 0], ...burst }),
    imageLayer('lucky_pick_glow', GLOW, { id: 'rays', position: [MIDDLE, FLOOR, 0], ...rays }),
    ...CARDS.map(({ position, rotation, face, faceOpacity }, card) =>
      imageLayer('card_skill', CARD, { id: `face${card}`, position, rotation, scale: face, opacity: faceOpacity }),
    ).toReversed(),
  ],
});

const withPictures = (assets: readonly LottieAsset[], pictures: Partial<Record<string, string>>): LottieAsset[] =>
  assets.map((asset) => ({ ...asset, p: pictures[asset.id] ?? asset.p }));

export const generateCardsAssets = (back: PictureName, empty: PictureName) =>
  withPictures(cardsAnimation.assets, { back, empty });

/** The pictures of the documents' placeholders; an empty name shows nothing. */
export const generateOutcomesAssets = (faces: readonly PictureName[], jackpot: PictureName | '') => {
  const [face0 = '', face1 = '', face2 = ''] = faces;
  return withPictures(outcomesAnimation.assets, { face0, face1, face2, jackpot });
};
