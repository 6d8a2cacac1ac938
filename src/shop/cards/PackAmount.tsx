import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyles, numberToStringWithSeparator, useScale } from '../../core';
import { spokenReward } from '../../frame';
import { FitText, hairline, ImageIcon } from '../../ui';
import { OldAmount } from './OldAmount';

const GOODS = {
  ENERGY: { type: 'energy', height: 8 },
  HARDCURRENCY: { type: 'hardCurrency', height: 7 },
} as const;

interface PackAmountProps {
  packs: readonly { amount?: number; type: keyof typeof GOODS }[];
  /** Shown struck through before the new amount; only for packs with a single amount. */
  oldAmount?: number;
  propStyles?: StyleProp<ViewStyle>;
}

export function PackAmount({ packs, oldAmount = 0, propStyles }: PackAmountProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const hasOldAmount = oldAmount > 0 && packs.length === 1;
  return (
    <View
      accessible
      role="img"
      aria-label={packs.map(({ amount = 0, type }) => spokenReward({ type: GOODS[type].type, amount })).join(', ')}
      style={[styles.pill, propStyles]}
    >
      {packs.map(({ amount, type }) => (
        <Fragment key={type}>
          <ImageIcon type={type} height={vspt(GOODS[type].height)} />
          {hasOldAmount && <OldAmount amount={oldAmount} textStyle={styles.old} />}
          <FitText style={styles.amount}>{numberToStringWithSeparator(amount)}</FitText>
        </Fragment>
      ))}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  pill: {
    zIndex: 1,
    minWidth: '77%',
    maxWidth: '98%',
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
    flexShrink: 1,
    textShadowColor: 'black',
    textShadowOffset: { width: 0, height: 2 * hairline },
    textShadowRadius: hairline,
  },
  old: text.h8,
}));
