import { hairline } from './hairline';

const black = { textShadowColor: 'black', textShadowOffset: { width: 2 * hairline, height: 2 * hairline } };

/** Android draws no shadow for a radius of 0. */
export const hardTextShadow = { ...black, textShadowRadius: 0.01 };
export const softTextShadow = { ...black, textShadowRadius: 1 };
