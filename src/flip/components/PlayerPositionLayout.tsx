import { Text, View } from 'react-native';
import { createStyles } from '../../core';
import { hairline, LinearGradient, Picture } from '../../ui';

const GREY = {
  crown: null,
  top: 'rgb(172, 172, 172)',
  bottom: 'rgb(45, 45, 45)',
  face: { colors: ['rgb(119,119,119)', 'rgb(94,94,94)', 'rgb(69,69,69)'], locations: [0, 0.47, 1] },
} as const;

const RED = {
  crown: null,
  top: 'rgb(172, 172, 172)',
  bottom: 'rgb(88, 24, 24)',
  face: { colors: ['rgb(222,137,137)', 'rgb(238,78,78)', 'rgb(253,18,18)'], locations: [0, 0.47, 1] },
} as const;

const metal = [0, 0.54, 0.71, 1] as const;

const MEDALS = [
  {
    crown: 'icon_crown_gold',
    top: 'rgb(255, 252, 167)',
    bottom: 'rgb(129, 91, 6)',
    face: {
      colors: ['rgb(225,179,41)', 'rgb(241,221,128)', 'rgb(206,177,86)', 'rgb(171,133,43)'],
      locations: metal,
    },
  },
  {
    crown: 'icon_crown_silver',
    top: 'rgb(255, 255, 255)',
    bottom: 'rgb(83, 83, 83)',
    face: {
      colors: ['rgb(188,188,188)', 'rgb(232,232,232)', 'rgb(176,176,176)', 'rgb(120,120,120)'],
      locations: metal,
    },
  },
  {
    crown: 'icon_crown_bronze',
    top: 'rgb(255, 202, 168)',
    bottom: 'rgb(133, 43, 9)',
    face: {
      colors: ['rgb(206,109,66)', 'rgb(255,178,129)', 'rgb(218,126,81)', 'rgb(180,73,33)'],
      locations: metal,
    },
  },
] as const;

interface PlayerPositionLayoutProps {
  position: number;
  /** The player may soon lose this place. */
  hasPositionAlert?: boolean;
}

/** A figure's place in the ranking, shown at its foot. */
export function PlayerPositionLayout({ position, hasPositionAlert = false }: PlayerPositionLayoutProps) {
  const styles = useStyles();
  const { crown, top, bottom, face } = MEDALS[position - 1] ?? (hasPositionAlert ? RED : GREY);
  return (
    <View style={styles.place} aria-hidden>
      {crown && <Picture name={crown} style={styles.crown} />}
      <View style={[styles.rim, { backgroundColor: bottom }]}>
        <View style={[styles.upperRim, { backgroundColor: top }]}>
          <LinearGradient {...face} style={styles.face}>
            <Text style={[styles.number, crown && styles.medalNumber]}>{position}</Text>
          </LinearGradient>
        </View>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, letters, text }) => {
  const round = { borderRadius: vspt(5), overflow: 'hidden' } as const;
  return {
    place: {
      position: 'absolute',
      left: -vspt(5),
      bottom: vspt(8),
      width: vspt(10),
      alignItems: 'center',
      pointerEvents: 'none',
    },
    crown: { width: vspt(9), aspectRatio: 58 / 36 },
    rim: {
      ...round,
      width: vspt(9),
      height: vspt(9),
      borderWidth: hairline,
      borderColor: 'black',
      paddingBottom: 3 * hairline,
    },
    upperRim: { ...round, flex: 1, paddingTop: hairline },
    face: { ...round, flex: 1, alignItems: 'center', justifyContent: 'center' },
    number: { ...text.h8small, lineHeight: letters(7) },
    medalNumber: { color: 'black' },
  };
});
