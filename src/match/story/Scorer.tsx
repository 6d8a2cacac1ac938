import { StyleSheet } from 'react-native';
import type { Throw } from '../../protocol';
import { Picture } from '../../ui';
import { shooterPicture } from './shooters';
import type { Side } from './stage';

interface ScorerProps {
  shooters: readonly Throw[];
  playNumber: number;
  side: Side;
  isAwayTeam: boolean;
}

/** The first shooter at the ring, at the row's other end. In neighbouring plays he scores in different ways. */
export function Scorer({ shooters, playNumber, side, isAwayTeam }: ScorerProps) {
  const hasScored = shooters.some(({ points }) => points.some((each) => each > 0));
  const end = hasScored ? (`scores_${playNumber % 2 ? 1 : 2}` as const) : 'missed';
  return (
    <Picture
      name={`${shooterPicture(side, shooters)}_${end}`}
      style={[fixed.scorer, isAwayTeam ? fixed.atLeft : fixed.atRight]}
    />
  );
}

const fixed = StyleSheet.create({
  scorer: { position: 'absolute', height: '100%', aspectRatio: 1.25, pointerEvents: 'none' },
  atLeft: { left: 0 },
  atRight: { right: 0, transform: [{ scaleX: -1 }] },
});
