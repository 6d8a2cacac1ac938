import { StyleSheet, View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { AvatarImage } from '../../emblems';
import { Place } from '../../frame';
import { hairline, RowRelief, Translation } from '../../ui';
import { RANKING_ROW_HEIGHT } from './rankingRows';

/** A place that nobody has taken yet. */
export function TrainingRankingEmptyRow({ position }: { position: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.row}>
      <RowRelief />
      <View style={styles.tint} />
      <Place position={position} propStyles={styles.position} />
      <AvatarImage avatarUri="" height={vspt(18)} />
      <View style={styles.text}>
        <Translation textStyles={styles.waiting} numberOfLines={1} adjustsFontSizeToFit>
          Waiting for player
        </Translation>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: vspt(RANKING_ROW_HEIGHT),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
  },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 0, 0, 0.05)' },
  position: { width: hspt(40) },
  text: { flex: 1, alignItems: 'flex-start', marginLeft: hspt(10) },
  waiting: text.p8,
}));
