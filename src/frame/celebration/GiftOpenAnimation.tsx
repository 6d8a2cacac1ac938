import type { PictureName } from '../../core';
import { builtOnce, emptyLayer, imageLayer, keys, Lottie, lottieDocument } from '../../ui';

interface Pictures {
  flares: readonly [front: PictureName, back: PictureName];
  sparkles: readonly [gold: PictureName, blue: PictureName];
  lid: PictureName;
  box: PictureName;
}

/** The gifts of the missions have a colour for each level. */
const levelPictures = (level: 1 | 2 | 3): Pictures => ({
  flares: ['img_0_flare', 'img_4_flare'],
  sparkles: ['missions-gift-open-animation/img_1', 'missions-gift-open-animation/img_5'],
  lid: `img_2_${level}`,
  box: `img_3_${level}`,
});

const BONUS_GIFT: Pictures = {
  flares: ['img_0', 'img_4'],
  sparkles: ['gift-open-animation/img_1', 'gift-open-animation/img_5'],
  lid: 'img_2',
  box: 'img_3',
};

/** The lid springs up and all that shines bursts out. */
const BURST = [25, 29] as const;
/** The parent of the lid, the box and the effects over them. */
const GIFT = 2;

const bursting = (size: number) => keys([BURST[0], [0, 0, 100]], [BURST[1], [size, size, 100]]);
const appearing = keys([BURST[0], 0], [BURST[1], 100]);

const build = ({ flares, sparkles, lid, box }: Pictures) =>
  lottieDocument({
    name: 'Gift Open Animation v2',
    version: '5.9.0',
    size: [960, 999],
    frames: [0, 60],
    layers: [
      imageLayer(flares[0], [379, 243], { position: [367.5, 304, 0], opacity: appearing, scale: bursting(193) }),
      emptyLayer({
        position: keys([7, [543.5, 761, 0]], [10, [543.5, 624, 0]], [13, [543.5, 761, 0]]),
        scale: keys(
          [5, [100, 100, 100]],
          [8, [100, 89, 100]],
          [10, [100, 104, 100]],
          [13, [100, 91, 100]],
          [16, [100, 100, 100]],
          [19, [100, 100, 100]],
          [25, [100, 83, 100]],
          [29, [100, 107, 100]],
        ),
      }),
      imageLayer(sparkles[0], [596, 607], {
        parent: GIFT,
        from: 26,
        position: [-47.5, -291.5, 0],
        rotation: keys([25, 0], [48, 10]),
        scale: keys([26, [90, 90, 100]], [38, [97.6, 97.6, 100]], [47, [99.3, 99.3, 100]], [59, [100, 100, 100]]),
      }),
      imageLayer(lid, [462, 313], {
        parent: GIFT,
        anchor: [21.744, 313, 0],
        rotation: keys([25, 22], [29, 1.667], [37, 0.667], [48, 0]),
        position: keys(
          [25, [-278.25, -269.952, 0]],
          [29, [-278.25, -311.73, 0]],
          [37, [-278.25, -314.853, 0]],
          [48, [-278.25, -316.952, 0]],
        ),
      }),
      imageLayer(box, [440, 320], { parent: GIFT, anchor: [261.68, 299.59, 0], position: [1, 0, 0] }),
      imageLayer(flares[1], [378, 228], { position: [607.5, 736, 0], opacity: appearing, scale: bursting(193) }),
      imageLayer(sparkles[1], [338, 338], {
        position: [474, 539.5, 0],
        rotation: keys([25, 0], [48, 15]),
        scale: bursting(260),
      }),
    ],
  });

/** Without a level it is the bonus gift of a purchase. */
const getGiftOpenAnimation = builtOnce((level?: 1 | 2 | 3) => build(level ? levelPictures(level) : BONUS_GIFT));

/** A closed gift hops, crouches and springs open; it stays open. */
export function GiftOpenAnimation({ level }: { level?: 1 | 2 | 3 }) {
  return <Lottie autoPlay document={getGiftOpenAnimation(level)} resizeMode="cover" style={STAGE} />;
}

const STAGE = { position: 'absolute', height: '120%', aspectRatio: 1 } as const;
