import type { PictureName } from '../../core';
import type { AdventGift, RewardType } from '../../protocol';

export const BIG_GIFT = 25;

export const adventDefaultGift: AdventGift = { isCurrent: false, collected: false, rewards: null };

/** The days in each row of the tree, from the top. */
export const TREE_ROWS = [
  [1],
  [2, 3],
  [4, 5, 6],
  [7, 8, 9, 10],
  [11, 12, 13, 14],
  [15, 16, 17, 18, 19],
  [20, 21, 22, 23, 24],
] as const;

/** A row hangs on its boughs like a garland: its ends are higher, by this share of a box, and lean inwards. */
export const hangingIn = (row: readonly unknown[], place: number) => {
  const aside = place - (row.length - 1) / 2;
  return { lift: 0.035 * aside ** 2, degrees: -2.4 * aside };
};

type Colour = 'orange' | 'white';

/** Every second row has white boxes. */
export const giftColour = (day: number): Colour =>
  TREE_ROWS.findIndex((row) => row.some((each) => each === day)) % 2 === 0 ? 'orange' : 'white';

export const ADVENT_REWARD_IMAGES: Record<RewardType, PictureName | undefined> = {
  skill: 'advent_reward_skill',
  energy: 'advent_reward_energy',
  hardCurrency: 'advent_reward_hard_currency',
  levelUp: 'advent_reward_level_up',
  shield: undefined,
  possession: undefined,
  mvpPoints: undefined,
};

const DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
type Digit = (typeof DIGITS)[number];

/** The two digits of a day, with a leading 0. */
export const getGiftDigits = (day: number) => ({
  firstDigit: Math.floor(day / 10) as Digit,
  secondDigit: (day % 10) as Digit,
});

/** All that the tree is drawn with, and the night behind it. */
export const TREE_PICTURES = [
  'bg_advent',
  'advent_all_open',
  'advent_gift_opened',
  'advent_gift_orange_closed',
  'advent_gift_orange_disabled',
  'advent_gift_white_closed',
  'advent_gift_white_disabled',
  'advent_gift_25_closed',
  ...DIGITS.map((digit) => `advent_${digit}` as const),
  ...Object.values(ADVENT_REWARD_IMAGES).flatMap((picture) => picture ?? []),
] satisfies PictureName[];

interface Calendar {
  currentDay: number;
  freshClaimedGift: number;
}

/** The look of a gift on the tree. */
export const giftState = (day: number, { isCurrent, collected }: AdventGift, calendar: Calendar) => {
  if (collected) return calendar.freshClaimedGift === day ? 'fresh' : 'collected';
  if (isCurrent) return 'current';
  return calendar.currentDay > day ? 'missed' : 'closed';
};
