import { View } from 'react-native';
import { Picture, TrophyImage } from '../../ui';

export const TROPHY_RATIO = 0.642;

export interface TrophyFigureProps {
  type: number;
  place?: number;
  /** One that is still to be won is a small dark shape. */
  isWon: boolean;
  /** Pixels, without the shadow below it. */
  height: number;
}

/** A trophy that stands on its shadow. */
export function TrophyFigure({ type, place, isWon, height }: TrophyFigureProps) {
  return (
    <View style={[{ alignItems: 'center' }, !isWon && missing]}>
      <Picture
        name="trophy_shadow"
        style={{ position: 'absolute', bottom: 0, height: height * 0.24, aspectRatio: 160 / 57 }}
      />
      <TrophyImage
        competitionType={type}
        place={isWon ? place : 1}
        propStyles={{ height, aspectRatio: TROPHY_RATIO, marginBottom: height * 0.12 }}
      />
    </View>
  );
}

const missing = { transform: 'scale(0.7)', transformOrigin: 'bottom', filter: 'brightness(0.29)' } as const;
