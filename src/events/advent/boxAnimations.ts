import { easeOut, imageLayer, keys, type LayerDraft, lottieDocument, emptyLayer } from '../../ui';
import { BIG_GIFT, getGiftDigits, giftColour } from './adventGifts';

const SIZE = [1080, 1100] as const;
const FRAMES = 90;
const RATE = 30;
/** The playback speed; 1 is the speed of the document. */
export const BOX_SPEED = 0.75;

/** The index of the parent layer, which scales the whole box; positions are relative to its middle. */
const BOX = 1;
const box = (x: number) =>
  emptyLayer({
    position: [x, 550, 0],
    scale: keys([0, [0, 0, 100]], [7, [240, 240, 100]], [12, [212, 212, 100]]),
  });

const flare = (x: number) =>
  imageLayer('advent_flare_1', [591, 511], {
    from: 31,
    position: [x, 516, 0],
    scale: keys([31, [81.6, 81.6, 100]], [36, [139.5, 139.5, 100]], [60, [161.6, 161.6, 100]]),
  });

const BOW = [483, 280] as const;

/** The bow slides off the front of the box, and comes to rest before it. */
const bow = (size: number, [x, y]: readonly [number, number], end: number) => {
  const layer = { parent: BOX, scale: [size, size, 100] };
  return {
    tied: imageLayer('advent_gift_cord', BOW, {
      ...layer,
      to: 34,
      position: keys([30, [x, y, 0]], [33, [0, end, 0]]),
    }),
    fallen: imageLayer('advent_gift_cord', BOW, {
      ...layer,
      from: 34,
      position: keys([34, [0, 181, 0]], [36, [0, 193, 0]], [38, [0, 185, 0]], [40, [0, 188, 0]]),
    }),
  };
};

/** The closed box folds away, */
const folding = (size: number) => keys([30, [size, size, 100]], [34, [size, 0, 100]]);
/** and its lid unfolds on the floor before the open one. */
const lying = keys([33, [100, 0, 100]], [36, [100, 110, 100], easeOut], [38, [100, 95, 100]], [40, [100, 100, 100]]);

const document = (name: string, layers: LayerDraft[]) =>
  lottieDocument({ name, version: '5.9.0', size: SIZE, frames: [0, FRAMES], rate: RATE, layers });

const giftAnimation = (day: number) => {
  const { firstDigit, secondDigit } = getGiftDigits(day);
  const front = 5;
  const { tied, fallen } = bow(33, [-20, 58], 143);
  const digit = (value: typeof firstDigit, x: number) =>
    imageLayer(`advent_${value}`, [59, 87], { parent: front, position: [x, 70, 0] });
  return document('Open_Box', [
    box(540),
    tied,
    digit(secondDigit, 137),
    digit(firstDigit, 78),
    imageLayer(`advent_gift_${giftColour(day)}_closed`, [215, 201], {
      parent: BOX,
      anchor: [107.5, 159, 0],
      position: [0, 97.5, 0],
      // On the tree the box leaves room for the boughs, so it fills only a part of its picture.
      scale: folding(138),
    }),
    imageLayer('advent_gift_open', [209, 184], { parent: BOX, position: [0, 6, 0] }),
    imageLayer('advent_gift_lid', [210, 41], { parent: BOX, anchor: [105, 0, 0], position: [0, 97, 0], scale: lying }),
    fallen,
    flare(540),
  ]);
};

/** This box is twice as wide; at the end its lid and the bow lie before it. */
const bigGiftAnimation = () => {
  const { tied, fallen } = bow(52, [-10, 30], 155);
  return document('Open_Box_Big', [
    box(556),
    tied,
    imageLayer('advent_gift_25_closed', [395, 201], {
      parent: BOX,
      anchor: [197.5, 198, 0],
      position: [0, 97.5, 0],
      scale: folding(100),
    }),
    imageLayer('advent_gift_25_lid', [389, 41], {
      parent: BOX,
      anchor: [194.5, 0, 0],
      position: [0, 97, 0],
      scale: lying,
    }),
    fallen,
    imageLayer('advent_gift_25_open', [382, 185], { parent: BOX, position: [0, 6, 0] }),
    flare(556),
  ]);
};

export const boxAnimation = (day: number) => (day === BIG_GIFT ? bigGiftAnimation() : giftAnimation(day));
