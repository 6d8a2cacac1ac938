import { CARD_TYPES, OUTCOME_TYPES } from '../../protocol';

export const LUCKY_PICK_CHOICES = ['shield', 'energy', 'gift', 'possession', 'skill', 'shoot'] as const;
export type LuckyPickChoice = (typeof LUCKY_PICK_CHOICES)[number];

export interface Choice {
  name: string;
  outcome: number;
  /** The card that the table then shows three times. */
  card: number;
  /** When its card begins to move, in frames of the animation. */
  start: number;
}

/** In the order of their places: two rows of three. */
export const CHOICES: Record<LuckyPickChoice, Choice> = {
  shield: { name: 'Shields', outcome: OUTCOME_TYPES.OUTCOME_SHIELD, card: CARD_TYPES.SHIELD, start: 6 },
  energy: { name: 'Energy', outcome: OUTCOME_TYPES.OUTCOME_ENERGY, card: CARD_TYPES.ENERGY, start: 63 },
  gift: { name: 'HELP A PLAYER', outcome: OUTCOME_TYPES.OUTCOME_HELP_A_PLAYER, card: CARD_TYPES.GIFT, start: 120 },
  possession: {
    name: 'Possession',
    outcome: OUTCOME_TYPES.OUTCOME_POSSESSION,
    card: CARD_TYPES.POSSESSION,
    start: 177,
  },
  skill: { name: 'Skill', outcome: OUTCOME_TYPES.OUTCOME_3X_BAG_OF_SKILL, card: CARD_TYPES.SKILL, start: 234 },
  shoot: { name: 'JUMP SHOT', outcome: OUTCOME_TYPES.OUTCOME_SHOOT, card: CARD_TYPES.SHOOT, start: 291 },
};

/** Frames from the start of a choice until its card has landed on the table. */
export const CHOICE_FRAMES = 38;
