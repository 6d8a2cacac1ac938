/** Small heads have simpler faces: larger eyes and pupils, one dark mouth with one short strip of teeth. */

const { max, min } = Math;

/** From 0 to 1: how small the heads are in the picture that is being taken. */
export let afar = 0;

/** From the crown to the chin, in metres. */
const HEAD = 0.44;

/** Takes a picture in which a metre has so many pixels. */
export const seenAt = <T>(metre: number, take: () => T): T => {
  afar = min(1, max(0, (190 - HEAD * metre) / 80));
  try {
    return take();
  } finally {
    afar = 0;
  }
};
