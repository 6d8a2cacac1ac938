import type { RewardType } from '../../src/protocol';
import type { Random } from '../core/random';

type Cards = [number, number, number];
type DealKind = Extract<RewardType, 'skill' | 'energy' | 'shield' | 'possession'> | 'shot' | 'help' | 'pick';
export interface Deal {
  outcome: number;
  kind: DealKind;
  amount: number; // for each energy spent
  cards: (random: Random) => Cards;
}

const SKILL = 1;
const BAG = 2;
const ENERGY = 3;
const SHOOT = 4;
const SHIELD = 5;
const GIFT = 6;
const POSSESSION = 7;
const CLOVER = 8;

const three = (card: number) => (): Cards => [card, card, card];

/** One or two cards of a kind. The others are of kinds that pay only as a set of three. */
const fewer = (card: number, count: 1 | 2) => (random: Random) =>
  random.shuffled([
    ...Array<number>(count).fill(card),
    ...random.some([ENERGY, SHOOT, SHIELD, GIFT, POSSESSION], 3 - count),
  ]) as Cards;

const withClovers = (clovers: 1 | 2, card: number) => (random: Random) =>
  random.shuffled([...Array<number>(clovers).fill(CLOVER), ...Array<number>(3 - clovers).fill(card)]) as Cards;

const plain: readonly (Deal & { weight: number })[] = [
  { outcome: 1, kind: 'skill', amount: 30, weight: 8, cards: three(SKILL) },
  { outcome: 2, kind: 'skill', amount: 60, weight: 4, cards: three(BAG) },
  { outcome: 3, kind: 'energy', amount: 5, weight: 10, cards: three(ENERGY) },
  { outcome: 4, kind: 'shot', amount: 0, weight: 12, cards: three(SHOOT) },
  { outcome: 5, kind: 'shield', amount: 1, weight: 8, cards: three(SHIELD) },
  { outcome: 6, kind: 'skill', amount: 15, weight: 14, cards: fewer(SKILL, 2) },
  { outcome: 7, kind: 'skill', amount: 25, weight: 8, cards: fewer(BAG, 2) },
  { outcome: 8, kind: 'skill', amount: 5, weight: 8, cards: fewer(SKILL, 1) },
  { outcome: 9, kind: 'skill', amount: 10, weight: 4, cards: fewer(BAG, 1) },
  { outcome: 10, kind: 'help', amount: 0, weight: 8, cards: three(GIFT) },
  { outcome: 11, kind: 'possession', amount: 10, weight: 24, cards: three(POSSESSION) },
];

/** Outcomes with clovers, each paid like one without: [outcome, paid like, clovers, the other card]. */
const cloverPairs: readonly (readonly [number, number, 1 | 2, number])[] = [
  [12, 4, 1, SHOOT],
  [13, 5, 1, SHIELD],
  [14, 3, 1, ENERGY],
  [15, 10, 1, GIFT],
  [16, 11, 1, POSSESSION],
  [17, 6, 1, SKILL],
  [18, 7, 1, BAG],
  [19, 8, 2, SKILL],
  [20, 9, 2, BAG],
  [21, 11, 2, POSSESSION],
  [22, 10, 2, GIFT],
  [23, 3, 2, ENERGY],
  [24, 5, 2, SHIELD],
  [25, 4, 2, SHOOT],
];

const luckyPick: Deal = { outcome: 26, kind: 'pick', amount: 0, cards: three(CLOVER) };

const deals = new Map<number, Deal>([...plain, luckyPick].map((deal) => [deal.outcome, deal]));
for (const [outcome, as, clovers, card] of cloverPairs) {
  deals.set(outcome, { ...dealOf(as), outcome, cards: withClovers(clovers, card) });
}
const lucky = [...deals.values()].filter(({ outcome }) => outcome > 11);

export function dealOf(outcome: number): Deal {
  const deal = deals.get(outcome);
  if (!deal) throw new Error(`No outcome ${outcome}`);
  return deal;
}

export const cloversIn = (cards: readonly number[]) => cards.filter((card) => card === CLOVER).length;

export const drawDeal = (random: Random, withClovers: boolean): Deal =>
  withClovers && random.chance(1 / 4) ? random.pick(lucky) : random.weighted(plain, ({ weight }) => weight);
