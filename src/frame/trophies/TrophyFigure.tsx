import { View } from 'react-native';
import { competitionOf, useScale } from '../../core';
import { Picture, TrophyImage } from '../../ui';

export const TROPHY_RATIO = 0.642;

interface TrophyFigureProps {
  type: number;
  place?: number;
  /** False shows what is still to be won: small, of dark steel, under glass. */
  isWon: boolean;
  /** A shelf shows a trophy that was won in golden light. */
  isOnShelf?: boolean;
  /** Pixels, without the shadow below it. */
  height: number;
}

/** A trophy that stands on its shadow. */
export function TrophyFigure({ type, place, isWon, isOnShelf = false, height }: TrophyFigureProps) {
  const { vspt } = useScale();
  const stand = { height, aspectRatio: TROPHY_RATIO, marginBottom: height * 0.12 };
  return (
    // Its light is wider than its place, and would take the presses of its neighbours.
    <View style={{ alignItems: 'center', pointerEvents: 'none' }}>
      {isWon && isOnShelf && (
        <Picture
          name="trophy_light"
          style={{ position: 'absolute', bottom: 0, height: height * 1.24, aspectRatio: 1 }}
        />
      )}
      <Picture
        name="trophy_shadow"
        style={{ position: 'absolute', bottom: 0, height: height * 0.24, aspectRatio: 160 / 57 }}
      />
      {isWon ? (
        <TrophyImage competitionType={type} place={place} propStyles={stand} />
      ) : (
        <>
          <Picture name="trophy_glass" style={[stand, { position: 'absolute', bottom: 0 }]} />
          <Picture
            name={competitionOf(type)?.awaited ?? 'awaited_league'}
            style={[stand, { ...missing, bottom: vspt(4) }]}
          />
        </>
      )}
    </View>
  );
}

const missing = { transform: 'scale(0.7)', transformOrigin: 'bottom' } as const;
