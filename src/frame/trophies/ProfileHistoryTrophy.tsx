import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useScale } from '../../core';
import type { Trophy } from '../../protocol';
import { TrophyFigure } from './TrophyFigure';

export const useShelfTrophyHeight = () => {
  const { vspt, aspectRatioScale } = useScale();
  return vspt(41) * aspectRatioScale;
};

export interface ProfileHistoryTrophyProps {
  trophy: Pick<Trophy, 'type' | 'place' | 'won'>;
  /** In place of the trophy's picture. */
  children?: ReactNode;
}

/** One trophy on the shelf of a season, won or missed. */
export function ProfileHistoryTrophy({ trophy: { type, place, won = false }, children }: ProfileHistoryTrophyProps) {
  const { hspt, aspectRatioScale } = useScale();
  const height = useShelfTrophyHeight();
  return (
    <View style={{ marginHorizontal: hspt(8) * aspectRatioScale }}>
      {children || <TrophyFigure type={type} place={place} isWon={won} height={height} />}
    </View>
  );
}
