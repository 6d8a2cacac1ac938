import { View } from 'react-native';
import { createStyles, useUnhurriedSelector } from '../../core';
import { PlayerSlidingTrack } from '../../flip';
import { ladderOf, ownEntryOf } from '../ladder';
import { firstPositionOf, TOP_COURT } from '../places';
import { TrainingFigure } from './TrainingFigure';

interface AdjacentCourtPlayerProps {
  /** The player's court. */
  courtNumber: number;
  nextCourtPlyer?: boolean;
}

/** The last player of the court above, whom the player has to pass, or the first one of the court below. */
export function AdjacentCourtPlayer({ courtNumber, nextCourtPlyer = false }: AdjacentCourtPlayerProps) {
  const styles = useStyles();
  const player = useUnhurriedSelector((state) => {
    const { round } = state.trainingScreen.training;
    if (nextCourtPlyer ? courtNumber === TOP_COURT : courtNumber === 1 || courtNumber === round) return null;
    const position = nextCourtPlyer ? firstPositionOf(courtNumber) - 1 : firstPositionOf(courtNumber - 1);
    const neighbour = ladderOf(state)[position - 1];
    // While the player changes courts, this place may already be his own.
    return neighbour === ownEntryOf(state) ? null : neighbour;
  }, courtNumber);
  if (!player) return null;
  return (
    <PlayerSlidingTrack track={3}>
      <View style={[styles.neighbour, nextCourtPlyer ? styles.above : styles.below]}>
        <TrainingFigure player={player} nextCourtPlyer={nextCourtPlyer} />
      </View>
    </PlayerSlidingTrack>
  );
}

const useStyles = createStyles(({ hspt }) => ({
  neighbour: { position: 'absolute', bottom: 0, opacity: 0.5 },
  above: { right: 0 },
  below: { left: hspt(4) },
}));
