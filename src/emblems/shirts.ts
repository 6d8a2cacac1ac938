import { emblemColors } from './logos';
import { shirtPatterns } from './shirtPatterns';

/** The jersey in the 300 x 300 box. */
const shape =
  'M80 21L115 18C124 27 137 32 150 32C163 32 176 27 185 18L220 21C221 72 229 113 255 131V300H45V131C71 113 79 72 80 21Z';

export const SHIRTS: {
  shape: string;
  /** Drawn on the jersey in this order, within its outline. */
  patterns: Record<number, readonly string[]>;
  colors: Record<number, string>;
} = { shape, patterns: shirtPatterns, colors: emblemColors };

/** The badge in the 300 x 300 box: the clip of every framed avatar. */
export const SHAPE =
  'M42.9 0H257.1C266 0 273.1 7.1 273.1 16V254C273.1 264 266.6 270.3 257 273L161 300H139L43 273C33.4 270.3 26.9 264 26.9 254V16C26.9 7.1 34 0 42.9 0Z';

/** The badge's width to its height. */
export const AVATAR_ASPECT_RATIO = 49 / 60;

/** The ring around the badge. Its two edges run in opposite directions, which leaves the inside empty. */
export const FRAME_RING =
  'M43 0.3H257C265.6 0.3 272.5 7.2 272.5 15.8V254C272.5 263.7 266.2 269.9 256.8 272.6L150 299.9L43.2 272.6C33.7 269.9 27.4 263.7 27.4 254V15.8C27.4 7.2 34.4 0.3 43 0.3Z' +
  'M43.2 7.1C38.2 7.1 34.2 11.1 34.2 16.1V253.4C34.2 260.4 38.4 264.3 45.2 266.2L139.8 289.5H160.4L254.8 266.2C261.6 264.3 266 260.4 266 253.4V16.1C266 11.1 262 7.1 257 7.1Z';
