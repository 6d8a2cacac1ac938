import { COLORS } from '../core';
import { hairline } from './hairline';

const black = { textShadowColor: 'black', textShadowOffset: { width: 2 * hairline, height: 2 * hairline } };

/** Android draws no shadow for a radius of 0. */
export const hardTextShadow = { ...black, textShadowRadius: 0.01 };
export const softTextShadow = { ...black, textShadowRadius: 1 };

/** For numbers and captions of second rank. Their colour lets half of the ground through; their light fills it up again. */
export const paleText = {
  color: COLORS.LIGHT_BLUE,
  textShadowColor: 'rgb(164, 188, 236)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 0.01,
};
