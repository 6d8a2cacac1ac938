import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { hairline, LinearGradient } from '../../ui';
import type { ModalPartProps } from './StandardModal';

/** Holds "+", an amount and the icon of what is won. */
export function RewardAmountContainer({ propStyles, children }: ModalPartProps) {
  const styles = useStyles();
  return <View style={[styles.amount, propStyles]}>{children}</View>;
}

export function GreyGradientContainer({ propStyles, children }: ModalPartProps) {
  const styles = useStyles();
  return (
    <View style={[styles.grey, propStyles]}>
      <LinearGradient {...GREY} style={StyleSheet.absoluteFill} />
      <View style={styles.row}>{children}</View>
    </View>
  );
}

const GREY = {
  colors: ['rgb(32, 33, 41)', 'rgb(50, 51, 61)', 'rgb(67, 68, 80)'],
  locations: [0, 0.53, 1],
} as const;

const useStyles = createStyles(({ vspt, hspt }) => ({
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: hspt(115),
    height: vspt(18),
    marginTop: vspt(2),
    marginHorizontal: hspt(2),
    paddingHorizontal: hspt(5),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(2),
    backgroundColor: 'rgba(21, 22, 28, 0.90)',
  },
  grey: {
    width: hspt(230),
    height: vspt(21),
    overflow: 'hidden',
    borderWidth: 2 * hairline,
    borderColor: 'black',
    borderBottomWidth: hairline,
    borderBottomColor: 'rgb(128, 145, 167)',
    borderRadius: vspt(3),
  },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
}));
