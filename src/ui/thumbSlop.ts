import type { Insets } from 'react-native';

/** The smallest comfortable size of a touch target, in points. */
const THUMB = 44;

const lack = (size: number) => Math.max(0, (THUMB - size) / 2);

/** The `hitSlop` that enlarges an area of this size to a comfortable touch target. */
export const thumbSlop = ({ width = THUMB, height = THUMB }: { width?: number; height?: number }): Insets => ({
  top: lack(height),
  bottom: lack(height),
  left: lack(width),
  right: lack(width),
});
