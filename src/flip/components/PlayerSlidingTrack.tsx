import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useScale } from '../../core';

/** From the back of the court to the front; `bottom` in vertical units. */
const TRACKS = {
  1: { bottom: 74, zIndex: 110 },
  2: { bottom: 41, zIndex: 120 },
  3: { bottom: 5, zIndex: 130 },
} as const;

export type Track = keyof typeof TRACKS;

/** A row of figures on the court. */
export function PlayerSlidingTrack({ track, children }: { track: Track; children: ReactNode }) {
  const { vspt } = useScale();
  const { bottom, zIndex } = TRACKS[track];
  return (
    <View
      style={{
        position: 'absolute',
        bottom: vspt(bottom),
        zIndex,
        width: '100%',
        height: vspt(23),
        pointerEvents: 'box-none',
      }}
    >
      {children}
    </View>
  );
}
