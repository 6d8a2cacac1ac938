import { StyleSheet } from 'react-native';
import type { Throw } from '../../protocol';
import { Picture } from '../../ui';
import type { Side } from './stage';

const SCORES = ['dunk', 'layup', 'hammer', 'three'] as const;

/** All pictures of a side, to have them before its throws end. */
export const scorersOf = (side: Side) =>
  [...SCORES, 'missed' as const].map((scene) => `scorer_${scene}_${side}` as const);

interface ScorerProps {
  throws: readonly Throw[];
  playNumber: number;
  side: Side;
  isAwayTeam: boolean;
}

/** Somebody of the shooting side at the ring, at the row's other end; neighbouring plays show different ones. */
export function Scorer({ throws, playNumber, side, isAwayTeam }: ScorerProps) {
  const hasScored = throws.some(({ points }) => points.some((each) => each > 0));
  const scene = hasScored ? (SCORES[playNumber % SCORES.length] ?? 'dunk') : 'missed';
  return <Picture name={`scorer_${scene}_${side}`} style={[fixed.scorer, isAwayTeam ? fixed.left : fixed.right]} />;
}

const fixed = StyleSheet.create({
  scorer: { position: 'absolute', top: 0, height: '100%', aspectRatio: 1.46, pointerEvents: 'none' },
  left: { left: 0 },
  right: { right: 0, transform: [{ scaleX: -1 }] },
});
