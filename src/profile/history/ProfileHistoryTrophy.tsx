import { View } from 'react-native';
import { useScale } from '../../core';
import type { Trophy } from '../../protocol';
import { TrophyFigure } from '../trophies/TrophyFigure';

/** One trophy on the shelf of a season, won or missed. */
export function ProfileHistoryTrophy({ trophy }: { trophy: Pick<Trophy, 'type' | 'place' | 'won'> }) {
  const { vspt, hspt, aspectRatioScale } = useScale();
  return (
    <View style={{ marginHorizontal: hspt(8) * aspectRatioScale }}>
      <TrophyFigure
        type={trophy.type}
        place={trophy.place}
        isWon={trophy.won ?? false}
        height={vspt(41) * aspectRatioScale}
      />
    </View>
  );
}
