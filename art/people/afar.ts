/** Small heads have simpler faces: larger eyes and pupils, one dark mouth with one short strip of teeth. */
import { ramp } from './mouth';

/** From 0 to 1: how small the heads are in the picture that is being taken. */
export let afar = 0;

/** From the crown to the chin, in metres. */
const HEAD = 0.44;

/** Takes a picture in which a metre has so many pixels. */
export const seenAt = <T>(metre: number, take: () => T): T => {
  afar = ramp(190, 110, HEAD * metre);
  try {
    return take();
  } finally {
    afar = 0;
  }
};
