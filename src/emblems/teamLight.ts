import type { Logo } from '../protocol';
import { LOGOS } from './logos';

/** Black, grey and white give no light. */
const isColoured = (channels: readonly number[]) => Math.max(...channels) - Math.min(...channels) > 60;

/** White texts lie in this light, so yellow must not be as bright as on the logo. */
const BRIGHTEST = 420;

/** Red, green and blue of the light that a team's own colour throws. */
export const teamLight = ({ shapeColor, patternColor, symbolColor, outlineColor }: Logo) => {
  const colours = [shapeColor, patternColor, symbolColor, outlineColor].map((colour) =>
    [1, 3, 5].map((at) => parseInt(LOGOS.colors[colour]?.slice(at, at + 2) ?? '', 16) || 0),
  );
  const channels = colours.find(isColoured) ?? [150, 168, 206];
  const share = Math.min(1, BRIGHTEST / channels.reduce((sum, channel) => sum + channel, 0));
  return channels.map((channel) => Math.round(channel * share)).join(', ');
};
