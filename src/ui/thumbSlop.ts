import type { Insets } from 'react-native';

/** The least that a thumb finds, in points. */
const THUMB = 44;

const lack = (size: number) => Math.max(0, (THUMB - size) / 2);

/** For `hitSlop`: what an area of this size lacks for a thumb, on each side of it and unseen. */
export const thumbSlop = ({ width = THUMB, height = THUMB }: { width?: number; height?: number }): Insets => ({
  top: lack(height),
  bottom: lack(height),
  left: lack(width),
  right: lack(width),
});
