import { View } from 'react-native';
import { useScale } from '../../core';
import { Picture, TrophyImage } from '../../ui';

export const TROPHY_RATIO = 0.642;

interface TrophyFigureProps {
  type: number;
  place?: number;
  /** False draws a small dark shape under glass. */
  isWon: boolean;
  /** Pixels, without the shadow below it. */
  height: number;
}

/** A trophy that stands on its shadow. */
export function TrophyFigure({ type, place, isWon, height }: TrophyFigureProps) {
  const { vspt } = useScale();
  const stand = { height, aspectRatio: TROPHY_RATIO, marginBottom: height * 0.12 };
  return (
    <View style={{ alignItems: 'center' }}>
      <Picture
        name="trophy_shadow"
        style={{ position: 'absolute', bottom: 0, height: height * 0.24, aspectRatio: 160 / 57 }}
      />
      {!isWon && <Picture name="trophy_glass" style={[stand, { position: 'absolute', bottom: 0 }]} />}
      <TrophyImage
        competitionType={type}
        place={isWon ? place : 1}
        propStyles={[stand, !isWon && { ...missing, bottom: vspt(4) }]}
      />
    </View>
  );
}

const missing = { transform: 'scale(0.7)', transformOrigin: 'bottom', filter: 'brightness(0.29)' } as const;
