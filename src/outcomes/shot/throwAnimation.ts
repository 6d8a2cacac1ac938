import type { PictureName } from '../../core';
import { builtOnce, type LayerDraft, lottieDocument, type LottieDocument } from '../../ui';
import { blockedBall, scoredBall } from './balls';
import { SHOT_FRAME_RATE } from './pace';
import { blockingShield, brokenShield, burst, passedShield, SHIELD_X, standingShield } from './shields';
import { type ShieldLayout, type Spot, spotOf } from './spots';

/** A layer, and when its picture is seen. One whose picture is not seen stays in its place. */
export interface ThrowLayer<Layout extends ShieldLayout = ShieldLayout> {
  draft: LayerDraft;
  isShown: (shields: Layout, aim: Spot) => boolean;
  /** For a shield that just stands: whether there is one on its spot, hit or not. */
  isStanding?: (shields: ShieldLayout) => boolean;
}

const BROKEN_X: Record<Spot, number> = { left: 178, center: 545, right: 913 };
const BURST_X: Record<Spot, number> = { left: 155, center: 522, right: 890 };

const blockedSpot = (spot: Spot): ThrowLayer[] => {
  const isBroken: ThrowLayer['isShown'] = (shields, aim) => shields[spot] && aim === spot;
  return [
    { draft: blockedBall(spot), isShown: (_, aim) => aim === spot },
    {
      draft: standingShield(SHIELD_X[spot], spot),
      isShown: (shields, aim) => shields[spot] && aim !== spot,
      isStanding: (shields) => shields[spot],
    },
    { draft: blockingShield(spot), isShown: isBroken },
    { draft: brokenShield(BROKEN_X[spot]), isShown: isBroken },
    { draft: burst(BURST_X[spot]), isShown: isBroken },
  ];
};

/** Top first. */
export const scoredLayers: readonly ThrowLayer[] = [
  ...(['left', 'right', 'center'] as const).map((spot): ThrowLayer => ({
    draft: scoredBall(spot),
    isShown: (_, aim) => aim === spot,
  })),
  ...(['center', 'left', 'right'] as const).map((spot): ThrowLayer => ({
    draft: passedShield(spot),
    isShown: (shields) => shields[spot],
  })),
];

export const blockedLayers: readonly ThrowLayer[] = (['center', 'right', 'left'] as const).flatMap(blockedSpot);

/**
 * Both ways a shot can end are in every document, one after the other. Which pictures are seen depends on the shot, how they
 * move does not. Documents that show the same have the same layers, so a player goes on when it is drawn anew.
 */
export const throwDocument = <Layout extends ShieldLayout>(
  layers: readonly ThrowLayer<Layout>[],
  pictures: Partial<Record<string, PictureName>> = {},
) => {
  const whole = lottieDocument({
    name: 'Throw_Animations',
    size: [1080, 1920],
    frames: [0, 120],
    rate: SHOT_FRAME_RATE,
    layers: layers.map(({ draft }) => draft),
  });
  const layersOf = builtOnce((...shown: boolean[]) =>
    whole.layers.map((layer, index) => (shown[index] ? layer : { ...layer, refId: '' })),
  );

  return (shields: Layout, direction: number, ballPicture: PictureName): LottieDocument => ({
    ...whole,
    assets: whole.assets.map((asset) => ({
      ...asset,
      p: asset.id === 'ball_image' ? ballPicture : (pictures[asset.id] ?? asset.p),
    })),
    layers: layersOf(...layers.map(({ isShown }) => isShown(shields, spotOf(direction)))),
  });
};

/** The throw past the opponent's shields or into one of them; `direction` is 1 left, 2 centre, 3 right. */
export const throwAnimation = throwDocument([...scoredLayers, ...blockedLayers]);
