import type { DimensionValue, Insets } from 'react-native';

/** The smallest comfortable size of a touch target, in points. */
const THUMB = 44;

/** What is measured against its surroundings is taken to be large enough. */
const lack = (size?: DimensionValue) => (typeof size === 'number' ? Math.max(0, (THUMB - size) / 2) : 0);

/** The `hitSlop` that enlarges an area of this size to a comfortable touch target. */
export const thumbSlop = ({ width, height }: { width?: DimensionValue; height?: DimensionValue }): Insets => ({
  top: lack(height),
  bottom: lack(height),
  left: lack(width),
  right: lack(width),
});
