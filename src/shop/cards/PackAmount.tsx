import { Fragment } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { createStyles, numberToStringWithSeparator, useScale } from '../../core';
import { hairline, ImageIcon } from '../../ui';
import { OldAmount } from './OldAmount';

const ICON_HEIGHTS = { ENERGY: 8, HARDCURRENCY: 7 } as const;

export interface PackAmountProps {
  packs: readonly { amount?: number; type: keyof typeof ICON_HEIGHTS }[];
  /** Struck through before the new amount; only where there is a single one. */
  oldAmount?: number;
  propStyles?: StyleProp<ViewStyle>;
}

export function PackAmount({ packs, oldAmount = 0, propStyles }: PackAmountProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const hasOldAmount = oldAmount > 0 && packs.length === 1;
  return (
    <View style={[styles.pill, propStyles]}>
      {packs.map(({ amount, type }) => (
        <Fragment key={type}>
          <ImageIcon type={type} height={vspt(ICON_HEIGHTS[type])} />
          {hasOldAmount && <OldAmount amount={oldAmount} textStyle={styles.old} />}
          <Text style={styles.amount}>{numberToStringWithSeparator(amount)}</Text>
        </Fragment>
      ))}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  pill: {
    zIndex: 1,
    minWidth: '77%',
    height: vspt(10),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: hspt(4),
    marginTop: vspt(2),
    paddingHorizontal: hspt(5),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(5),
    backgroundColor: 'rgba(21, 22, 28, 0.75)',
  },
  amount: {
    ...text.h7,
    textShadowColor: 'black',
    textShadowOffset: { width: 0, height: 2 * hairline },
    textShadowRadius: hairline,
  },
  old: text.h8,
}));
