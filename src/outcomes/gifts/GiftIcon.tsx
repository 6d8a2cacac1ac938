import { View } from 'react-native';
import { type PictureName, useScale, useTranslation } from '../../core';
import { rewardKind } from '../../frame';
import type { Candidate } from '../../protocol';
import { Picture } from '../../ui';

const SKILL = { picture: 'icon_gift_skill', aspectRatio: 0.8725, height: 18 } as const;

const ICONS: Partial<Record<string, { picture: PictureName; aspectRatio: number; height: number }>> = {
  ENERGY: { picture: 'icon_gift_energy', aspectRatio: 0.7181, height: 18 },
  ENERGY_JACKPOT: { picture: 'icon_gift_energy_jackpot', aspectRatio: 1.1765, height: 28 },
  SKILL,
  SKILL_JACKPOT: { picture: 'icon_gift_skill_jackpot', aspectRatio: 1.1725, height: 28 },
  POSSESSION: { picture: 'icon_gift_possession', aspectRatio: 1.4141, height: 13 },
  POSSESSION_JACKPOT: { picture: 'icon_gift_possession_jackpot', aspectRatio: 1.1765, height: 28 },
};

/** The width of a candidate's card, in vertical units. */
export const CANDIDATE_WIDTH = 43;

/** What the candidate would get. It overlaps the left edge of his card, but not his name. */
export function GiftIcon({ rewardType, jackpot }: Pick<Candidate, 'rewardType' | 'jackpot'>) {
  const { vspt, viewportWidth } = useScale();
  const key = `${rewardType.toUpperCase()}${jackpot ? '_JACKPOT' : ''}`;
  const { picture, aspectRatio, height } = ICONS[key] ?? SKILL;
  const name = useTranslation(rewardKind(rewardType).name);
  // The space between the cards, and beside the first one.
  const room = (viewportWidth - 3 * vspt(CANDIDATE_WIDTH)) / 4;
  const left = -Math.min(vspt(height * aspectRatio * 0.4), room);
  return (
    <View role="img" aria-label={name} style={{ position: 'absolute', left, bottom: vspt(30) }}>
      <Picture name={picture} style={{ height: vspt(height), aspectRatio }} />
    </View>
  );
}
