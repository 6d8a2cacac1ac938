import { View } from 'react-native';
import { createStyles } from '../../core';
import { hairline, SteelLight } from '../../ui';
import type { ModalPartProps } from './StandardModal';

/** Holds "+", an amount and the icon of what is won. */
export function RewardAmountContainer({ propStyles, children }: ModalPartProps) {
  const styles = useStyles();
  return <View style={[styles.amount, propStyles]}>{children}</View>;
}

export function SteelPlate({ propStyles, children }: ModalPartProps) {
  const styles = useStyles();
  return (
    <View style={[styles.plate, propStyles]}>
      <SteelLight />
      <View style={styles.row}>{children}</View>
    </View>
  );
}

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
  plate: {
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
