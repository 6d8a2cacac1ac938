import { CARD_TYPES, OUTCOME_TYPES, type RewardType } from '../../src/protocol';
import type { Random } from '../core/random';

type Cards = [number, number, number];
type DealKind = Extract<RewardType, 'skill' | 'energy' | 'shield' | 'possession'> | 'shot' | 'help' | 'pick';
export interface Deal {
  outcome: number;
  kind: DealKind;
  amount: number; // for each energy spent
  cards: (random: Random) => Cards;
}

const { SKILL, SKILL_BAG, ENERGY, SHOOT, SHIELD, GIFT, POSSESSION, CLOVER } = CARD_TYPES;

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
  { outcome: OUTCOME_TYPES.OUTCOME_3X_SKILL, kind: 'skill', amount: 30, weight: 8, cards: three(SKILL) },
  { outcome: OUTCOME_TYPES.OUTCOME_3X_BAG_OF_SKILL, kind: 'skill', amount: 60, weight: 4, cards: three(SKILL_BAG) },
  { outcome: OUTCOME_TYPES.OUTCOME_ENERGY, kind: 'energy', amount: 5, weight: 10, cards: three(ENERGY) },
  { outcome: OUTCOME_TYPES.OUTCOME_SHOOT, kind: 'shot', amount: 0, weight: 12, cards: three(SHOOT) },
  { outcome: OUTCOME_TYPES.OUTCOME_SHIELD, kind: 'shield', amount: 1, weight: 8, cards: three(SHIELD) },
  { outcome: OUTCOME_TYPES.OUTCOME_2X_SKILL, kind: 'skill', amount: 15, weight: 14, cards: fewer(SKILL, 2) },
  { outcome: OUTCOME_TYPES.OUTCOME_2X_BAG_OF_SKILL, kind: 'skill', amount: 25, weight: 8, cards: fewer(SKILL_BAG, 2) },
  { outcome: OUTCOME_TYPES.OUTCOME_SKILL, kind: 'skill', amount: 5, weight: 8, cards: fewer(SKILL, 1) },
  { outcome: OUTCOME_TYPES.OUTCOME_BAG_OF_SKILL, kind: 'skill', amount: 10, weight: 4, cards: fewer(SKILL_BAG, 1) },
  { outcome: OUTCOME_TYPES.OUTCOME_HELP_A_PLAYER, kind: 'help', amount: 0, weight: 8, cards: three(GIFT) },
  { outcome: OUTCOME_TYPES.OUTCOME_POSSESSION, kind: 'possession', amount: 10, weight: 24, cards: three(POSSESSION) },
];

/** Outcomes with clovers, each paid like one without: [outcome, paid like, clovers, the other card]. */
const cloverPairs: readonly (readonly [number, number, 1 | 2, number])[] = [
  [OUTCOME_TYPES.OUTCOME_CLOVER_2X_SHOOT, OUTCOME_TYPES.OUTCOME_SHOOT, 1, SHOOT],
  [OUTCOME_TYPES.OUTCOME_CLOVER_2X_DEFENCE, OUTCOME_TYPES.OUTCOME_SHIELD, 1, SHIELD],
  [OUTCOME_TYPES.OUTCOME_CLOVER_2X_ENERGY, OUTCOME_TYPES.OUTCOME_ENERGY, 1, ENERGY],
  [OUTCOME_TYPES.OUTCOME_CLOVER_2X_HELP, OUTCOME_TYPES.OUTCOME_HELP_A_PLAYER, 1, GIFT],
  [OUTCOME_TYPES.OUTCOME_CLOVER_2X_POSSESSION, OUTCOME_TYPES.OUTCOME_POSSESSION, 1, POSSESSION],
  [OUTCOME_TYPES.OUTCOME_CLOVER_2X_SKILL, OUTCOME_TYPES.OUTCOME_2X_SKILL, 1, SKILL],
  [OUTCOME_TYPES.OUTCOME_CLOVER_2X_BAG_OF_SKILL, OUTCOME_TYPES.OUTCOME_2X_BAG_OF_SKILL, 1, SKILL_BAG],
  [OUTCOME_TYPES.OUTCOME_2X_CLOVER_SKILL, OUTCOME_TYPES.OUTCOME_SKILL, 2, SKILL],
  [OUTCOME_TYPES.OUTCOME_2X_CLOVER_BAG_SKILL, OUTCOME_TYPES.OUTCOME_BAG_OF_SKILL, 2, SKILL_BAG],
  [OUTCOME_TYPES.OUTCOME_2X_CLOVER_POSSESSION, OUTCOME_TYPES.OUTCOME_POSSESSION, 2, POSSESSION],
  [OUTCOME_TYPES.OUTCOME_2X_CLOVER_HELP, OUTCOME_TYPES.OUTCOME_HELP_A_PLAYER, 2, GIFT],
  [OUTCOME_TYPES.OUTCOME_2X_CLOVER_ENERGY, OUTCOME_TYPES.OUTCOME_ENERGY, 2, ENERGY],
  [OUTCOME_TYPES.OUTCOME_2X_CLOVER_DEFENCE, OUTCOME_TYPES.OUTCOME_SHIELD, 2, SHIELD],
  [OUTCOME_TYPES.OUTCOME_2X_CLOVER_SHOOT, OUTCOME_TYPES.OUTCOME_SHOOT, 2, SHOOT],
];

const deals = new Map<number, Deal>(plain.map((deal) => [deal.outcome, deal]));

export function dealOf(outcome: number): Deal {
  const deal = deals.get(outcome);
  if (!deal) throw new Error(`No outcome ${outcome}`);
  return deal;
}

const lucky: readonly Deal[] = [
  { outcome: OUTCOME_TYPES.OUTCOME_3X_CLOVER, kind: 'pick', amount: 0, cards: three(CLOVER) },
  ...cloverPairs.map(([outcome, as, clovers, card]) => ({ ...dealOf(as), outcome, cards: withClovers(clovers, card) })),
];
lucky.forEach((deal) => deals.set(deal.outcome, deal));

export const cloversIn = (cards: readonly number[]) => cards.filter((card) => card === CLOVER).length;

export const drawDeal = (random: Random, withClovers: boolean): Deal =>
  withClovers && random.chance(1 / 4) ? random.pick(lucky) : random.weighted(plain, ({ weight }) => weight);
