/*
 * Maps each kind of tier reward to its looks and its spoken text. Rewards fall into boosters,
 * specials and ordinary ones, and two guards sort them by looking up their type in the tables.
 * Cards take the icon and light from `lookOf` and the label from `spokenTier`, while the amount
 * and the info tab read the tables directly.
 */
import { translate } from '../../core';
import { largeRewardIcon, rewardKind, spokenReward } from '../../frame';
import type { BoosterType, MvpReward, RewardType } from '../../protocol';
import type { IconName } from '../../ui';

type TierReward = MvpReward['reward'];
/**
 * Picked by shape: the members of the union that have a numeric `time`.
 */
type BoosterReward = Extract<TierReward, { time: number }>;
/**
 * The types that are neither ordinary nor boosters. A new one in the protocol needs an entry in
 * `SPECIALS`, or that record does not compile.
 */
type SpecialType = Exclude<TierReward['type'], RewardType | BoosterType>;

interface Look {
  icon?: IconName;
  /** Vertical units. */
  height: number;
  /** Moves the icon down by so many vertical units. */
  down?: number;
  /** The colour of the light behind the icon. */
  light?: string;
}

interface NamedLook extends Look {
  name: string;
}

export const BOOSTERS: Record<BoosterType, NamedLook & { effect: RewardType }> = {
  boosterPossession: {
    icon: 'BOOSTER_POSSESSION',
    height: 16,
    down: 3,
    name: 'POSSESSION BOOSTER',
    effect: 'possession',
  },
  boosterEnergy: { icon: 'BOOSTER_ENERGY', height: 17, down: 3, name: 'ENERGY BOOSTER', effect: 'energy' },
  boosterSkill: { icon: 'BOOSTER_SKILL', height: 16, down: 3, name: 'SKILL BOOSTER', effect: 'skill' },
};

/** Rewards that the server applies by itself. */
export const SPECIALS: Record<SpecialType, NamedLook> = {
  specialBall: { icon: 'SPECIAL_SEASON_SPECIAL_BALL_BLING', height: 24, down: 2, name: 'SPECIAL BALL' },
  specialGifts: { icon: 'SPECIAL_SEASON_SPECIAL_GIFT_BLING', height: 24, down: 2, name: 'SPECIAL GIFTS' },
  specialCards: { icon: 'SPECIAL_SEASON_SPECIAL_CARDS_BLING', height: 24, down: 2, name: 'SPECIAL CARDS' },
  extraShield: { icon: 'SPECIAL_SEASON_SPECIAL_SHIELD_BLING', height: 24, down: 2, name: 'EXTRA SHIELD' },
};

export const isBooster = (reward: TierReward): reward is BoosterReward => reward.type in BOOSTERS;
export const isSpecial = (reward: TierReward): reward is { type: SpecialType } => reward.type in SPECIALS;

export const lookOf = (reward: TierReward): Look => {
  if (isBooster(reward)) {
    const booster = BOOSTERS[reward.type];
    // A booster is lit in the colour of what it boosts: `boosterSkill` takes the light of `skill`.
    return { ...booster, light: rewardKind(booster.effect).light };
  }
  if (isSpecial(reward)) return { ...SPECIALS[reward.type], light: 'rgb(50, 230, 140)' };
  return { icon: largeRewardIcon(reward.type), height: 14, light: rewardKind(reward.type).light };
};

export const spokenTier = ({ reward, targetPoints }: MvpReward) => {
  const given = isBooster(reward)
    ? translate(BOOSTERS[reward.type].name)
    : isSpecial(reward)
      ? translate(SPECIALS[reward.type].name)
      : spokenReward(reward);
  // Without translation, a skill booster at 40 points reads `SKILL BOOSTER, 40 MVP points`.
  return `${given}, ${targetPoints} ${translate('MVP points')}`;
};
