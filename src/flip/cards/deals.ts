import { CARD_TYPES } from '../../protocol';

type Frames = readonly [first: number, last: number];

/** 1 plain, 2 a pair with suspense for the third card, 3 a jackpot, 4 a jackpot of skill. */
type DealType = 1 | 2 | 3 | 4;

/** The frames of each deal in the card documents, for opening and closing. */
export const CARDS_ANIMATION_CONFIG: Record<DealType, { start: Frames; end: Frames }> = {
  1: { start: [4, 28], end: [33, 53] },
  2: { start: [58, 97], end: [102, 121] },
  3: { start: [126, 200], end: [201, 221] },
  4: { start: [227, 286], end: [287, 307] },
};

export const CARDS_FRAME_RATE = 30;
export const CARDS_SPEED = 1.25;

/** The duration of these frames in milliseconds. */
export const lengthOf = ([first, last]: Frames) => ((last - first) / CARDS_FRAME_RATE / CARDS_SPEED) * 1000;

const isSkill = (card?: number) => card === CARD_TYPES.SKILL || card === CARD_TYPES.SKILL_BAG;

/** In the lucky season clovers are wild cards. */
const luckyDealOf = (cards: readonly number[]): DealType => {
  const others = cards.filter((card) => card !== CARD_TYPES.CLOVER);
  const hasSkill = others.some(isSkill);
  if (new Set(others).size <= 1) return hasSkill ? 4 : 3;
  return hasSkill || cards[2] === CARD_TYPES.CLOVER ? 1 : 2;
};

/** The animation for these three cards. */
export const dealTypeOf = (cards: readonly number[], isLuckySeason = false): DealType => {
  if (isLuckySeason && cards.includes(CARD_TYPES.CLOVER)) return luckyDealOf(cards);
  const [first, second, third] = cards;
  const isTriple = first === second && second === third;
  if (isSkill(first)) return isTriple ? 4 : 1;
  if (isTriple) return 3;
  return first === second ? 2 : 1;
};
