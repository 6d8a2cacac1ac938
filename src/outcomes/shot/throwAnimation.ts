import type { PictureName } from '../../core';
import { builtOnce, type LayerDraft, lottieDocument, type LottieDocument } from '../../ui';
import { BALL, blockedBall, scoredBall } from './balls';
import { SHOT_FRAME_RATE } from './pace';
import { blockingShield, brokenShield, burst, passedShield, SHIELD_X, standingShield } from './shields';
import { type ShieldLayout, type Spot, spotOf } from './spots';

/** A layer with the condition for showing its picture. Without its picture the layer stays in the document, but is empty. */
export interface ThrowLayer<Layout extends ShieldLayout = ShieldLayout> {
  draft: LayerDraft;
  isShown: (shields: Layout, aim: Spot) => boolean;
  /** For a shield that is not hit: whether there is a shield on its spot at all. */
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

/** The top layer comes first. */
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
 * Every document holds a scored and a blocked shot, one after the other. Which pictures are visible depends on the shot, but
 * their motion does not. Equal shots share their layers, so that a new render does not restart the animation.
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
      p: asset.id === BALL ? ballPicture : (pictures[asset.id] ?? asset.p),
    })),
    layers: layersOf(...layers.map(({ isShown }) => isShown(shields, spotOf(direction)))),
  });
};

/** The throw past the opponent's shields or into one of them; `direction` is 1 for left, 2 for the centre, 3 for right. */
export const throwAnimation = throwDocument([...scoredLayers, ...blockedLayers]);
