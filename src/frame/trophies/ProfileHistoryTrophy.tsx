import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useScale } from '../../core';
import type { Trophy } from '../../protocol';
import { spokenSeasonTrophy } from './spokenTrophy';
import { TrophyFigure } from './TrophyFigure';

/** On the longest phones five of them would be wider than the shelf. */
export const useShelfTrophyHeight = () => {
  const { vspt, viewportWidth } = useScale();
  return Math.min(vspt(41), 0.25 * viewportWidth);
};

interface ProfileHistoryTrophyProps {
  trophy: Trophy;
  seasonNumber: number;
  /** In place of the trophy's picture. */
  children?: ReactNode;
}

/** One trophy on the shelf of a season, won or missed. */
export function ProfileHistoryTrophy({ trophy, seasonNumber, children }: ProfileHistoryTrophyProps) {
  const { hspt, aspectRatioScale } = useScale();
  const { type, place, won = false } = trophy;
  const height = useShelfTrophyHeight();
  return (
    <View
      accessible
      role="img"
      aria-label={spokenSeasonTrophy(trophy, seasonNumber)}
      style={{ marginHorizontal: hspt(8) * aspectRatioScale }}
    >
      {children || <TrophyFigure type={type} place={place} isWon={won} height={height} isOnShelf />}
    </View>
  );
}
