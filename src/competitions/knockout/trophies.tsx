import { View } from 'react-native';
import { competitionOf, createStyles, useScale } from '../../core';
import { SUPERCUP_TYPE } from '../../protocol';
import { TrophyFigure } from '../../frame';
import { Picture } from '../../ui';

interface TrophyProps {
  competitionType: number;
  place?: number;
  /** Highlighted by a splash behind it. */
  isPickedOut: boolean;
}

function Trophy({ competitionType, place = 1, isPickedOut }: TrophyProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const splash = competitionOf(competitionType)?.splash;
  return (
    <View style={[styles.trophy, place === 1 && styles.first, place === 2 && styles.second]}>
      {splash && isPickedOut && <Picture name={splash} style={styles.splash} />}
      <TrophyFigure type={competitionType} place={place} isWon height={vspt(67)} />
    </View>
  );
}

interface TrophiesProps {
  competitionType: number;
  /** The place of the player's team, or 0. */
  placeWon?: number;
}

/** The trophies of a competition; the one that the player's team has won is highlighted. */
export function Trophies({ competitionType, placeWon = 0 }: TrophiesProps) {
  const styles = useStyles();
  const places = competitionType === SUPERCUP_TYPE ? [1] : [2, 1, 3];
  return (
    <View style={styles.row}>
      {places.map((place) => (
        <Trophy key={place} competitionType={competitionType} place={place} isPickedOut={place === placeWon} />
      ))}
    </View>
  );
}

/** The main trophy, for a competition that has not started. */
export function CompetitionTrophy({ competitionType }: Pick<TrophiesProps, 'competitionType'>) {
  return (
    <View style={useStyles().row}>
      <Trophy competitionType={competitionType} isPickedOut />
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    minHeight: vspt(110),
    paddingBottom: vspt(25),
  },
  trophy: { alignItems: 'center', justifyContent: 'flex-end', marginBottom: vspt(19) },
  first: { zIndex: 2, marginBottom: 0 },
  second: { zIndex: 1 },
  splash: { position: 'absolute', bottom: -vspt(4), height: vspt(90), aspectRatio: 1.9280397022332507 },
}));
