import type { PictureName } from '../../core';
import { builtOnce } from '../../ui';
import { blockedBall } from './balls';
import { brokenShield, burst, standingShield } from './shields';
import { type ShieldLayout, type Spot, spotOf } from './spots';
import { blockedLayers, scoredLayers, type ThrowLayer, throwDocument } from './throwAnimation';

/** In a special season an opponent may have a fourth shield. It is in front of the one aimed at, and breaks instead of it. */
interface SpecialShieldLayout extends ShieldLayout {
  extra: boolean;
}

type SpecialLayer = ThrowLayer<SpecialShieldLayout>;

/** The extra shield overlaps the one on its spot, towards the nearer edge. */
const EXTRA_SHIELD_X: Record<Spot, number> = { left: 116, center: 480, right: 964 };

const extraLayers = (spot: Spot): SpecialLayer[] => {
  const x = EXTRA_SHIELD_X[spot];
  const side = spot === 'center' ? 'left' : spot;
  return [
    { draft: blockedBall(side, x), isShown: ({ extra }, aim) => extra && aim !== 'center' },
    { draft: blockedBall('center', 486.136), isShown: ({ extra }, aim) => extra && aim === 'center' },
    { draft: brokenShield(x), isShown: ({ extra }) => extra },
    { draft: burst(x), isShown: ({ extra }) => extra },
    { draft: standingShield(x, 'right'), isShown: ({ extra }) => extra },
  ];
};

/** With an extra shield the others are not hit. */
const unhitLayers = blockedLayers.map(({ draft, isShown, isStanding }): SpecialLayer => ({
  draft,
  isShown: (shields, aim) => (shields.extra ? isStanding?.(shields) === true : isShown(shields, aim)),
}));

const SPECIAL_PICTURES: Partial<Record<string, PictureName>> = {
  intact_shield: 'shooting/special_season_icon_shield',
  broken_shield: 'special_season_icon_shield_broken',
  broken_shield_image: 'special_season_broken_shield_image',
};

const throwsAt = builtOnce((spot: Spot) =>
  throwDocument<SpecialShieldLayout>(
    [...scoredLayers.slice(0, 5), ...extraLayers(spot), ...scoredLayers.slice(5), ...unhitLayers],
    SPECIAL_PICTURES,
  ),
);

/** Like `throwAnimation`, for an opponent who may have the extra shield. */
export const throwAnimationSpecialSeason = (shields: SpecialShieldLayout, direction: number, ball: PictureName) =>
  throwsAt(spotOf(direction))(shields, direction, ball);
