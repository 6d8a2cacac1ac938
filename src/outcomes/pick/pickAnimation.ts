import type { PictureName } from '../../core';
import { even, imageLayer, type Key, keys, type LayerDraft, lottieDocument } from '../../ui';
import { CHOICE_FRAMES, CHOICES, LUCKY_PICK_CHOICES, type LuckyPickChoice } from './choices';

const CARD = [310, 414] as const;
const JACKPOT = [681, 408] as const;
const GLOW = [729, 729] as const;
const CLOVER = [483, 483] as const;
const COLUMNS = [218, 542.5, 865.5] as const;
const ROWS = [626.5, 1056] as const;
/** The centre of the table's cards, where the chosen one lands. */
const TABLE = { jackpot: [544, 1120.5, 0], card: [541.25, 1123, 0] } as const;

export const OPENING_FRAMES = [1, 6] as const;

const pointOf = (choice: LuckyPickChoice) => {
  const index = LUCKY_PICK_CHOICES.indexOf(choice);
  return [COLUMNS[index % 3] ?? 0, ROWS[Math.floor(index / 3)] ?? 0, 0];
};

/** Possession has another colour for the away side. */
const pictureOf = (kind: 'card' | 'jackpot', choice: LuckyPickChoice, isAway: boolean): PictureName =>
  choice === 'possession' && isAway ? `${kind}_possession_away` : `${kind}_${choice}`;

/** The chosen card flashes, becomes a jackpot and moves to the table with an emptied card behind it. */
const choiceLayers = (choice: LuckyPickChoice, isAway: boolean): LayerDraft[] => {
  const { start } = CHOICES[choice];
  const end = start + CHOICE_FRAMES;
  const point = pointOf(choice);
  const travel = (target: readonly number[]) => keys([start + 32, point], [end, target]);
  const tilt = keys([start + 29, 0], [start + 32, -2.4], [start + 35, -2.4], [end, 0]);
  /** Hidden while the other choices play. */
  const gone: Key[] = [[end + 1, [0, 0, 100], 'hold']];
  const swell: Key[] = [
    [start + 29, even(100)],
    [start + 32, even(105)],
    [end, even(100), 'hold'],
  ];
  return [
    imageLayer(pictureOf('jackpot', choice, isAway), JACKPOT, {
      position: travel(TABLE.jackpot),
      rotation: tilt,
      opacity: keys([start + 11, 0], [start + 16, 100]),
      scale: keys(
        [start + 7, [0, 0, 100]],
        [start + 9, even(100)],
        [start + 14, even(115)],
        [start + 20, even(100)],
        ...swell,
        ...gone,
      ),
    }),
    imageLayer('lucky_pick_glow', GLOW, {
      position: point,
      rotation: keys([start + 11, 0], [start + 25, 20.624]),
      opacity: keys([start + 9, 0], [start + 14, 100], [start + 24, 100], [start + 25, 0]),
      scale: keys(
        [start + 9, [0, 0, 100]],
        [start + 14, even(63.123)],
        [start + 22, even(50.08)],
        [start + 25, [0, 0, 100]],
      ),
    }),
    imageLayer('lucky_pick_blank', CARD, {
      position: point,
      opacity: keys(
        [start, 0],
        [start + 2, 20],
        [start + 3, 0],
        [start + 9, 0],
        [start + 12, 100],
        [start + 13, 0, 'hold'],
      ),
    }),
    imageLayer('card_empty', CARD, {
      position: travel(TABLE.card),
      rotation: tilt,
      // It leaves with the other cards, and is back when the prize lies on the table.
      opacity: keys([start + 14, 100], [start + 24, 0], [end - 1, 0], [end, 100]),
      scale: keys([start + 12, [0, 0, 100]], [start + 13, even(100)], ...swell, ...gone),
    }),
  ];
};

/** Visible from the opening until a card is chosen; the chosen card disappears at once, as its own layers replace it. */
const untilChosen = (isChosen: (choice: LuckyPickChoice) => boolean = () => false) =>
  keys(
    [OPENING_FRAMES[0], 0],
    ...LUCKY_PICK_CHOICES.flatMap((choice): Key[] => {
      const { start } = CHOICES[choice];
      const leaves = isChosen(choice) ? start + 12 : start + 14;
      return [
        [start, 100, 'hold'],
        [leaves, 100],
        [leaves + (isChosen(choice) ? 1 : 10), 0, 'hold'],
      ];
    }),
  );

const growing = (size: number) => keys([OPENING_FRAMES[0], even(0.6 * size)], [OPENING_FRAMES[1], even(size)]);

/** Six cards to choose from. The document holds the opening, and after it the animation of each choice. */
export const getLuckyPickAnimationData = (isAway = false) =>
  lottieDocument({
    name: 'Pick_Outcome',
    size: [1080, 1500],
    frames: [0, 339],
    layers: [
      ...LUCKY_PICK_CHOICES.flatMap((choice) => choiceLayers(choice, isAway)),
      ...LUCKY_PICK_CHOICES.map((choice) =>
        imageLayer(pictureOf('card', choice, isAway), CARD, {
          position: pointOf(choice),
          opacity: untilChosen((chosen) => chosen === choice),
          scale: growing(100),
        }),
      ),
      imageLayer('lucky_pick_clover', CLOVER, { position: [540, 130, 0], opacity: untilChosen(), scale: growing(75) }),
      imageLayer('lucky_pick_glow', GLOW, { position: [540, 130, 0], opacity: untilChosen(), scale: growing(165) }),
    ],
  });
