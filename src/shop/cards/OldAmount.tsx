import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { createStyles, numberToStringWithSeparator } from '../../core';
import { hairline } from '../../ui';

/** The amount without the offer, struck through. The font's own line would hide small digits. */
export function OldAmount({ amount, textStyle }: { amount?: number; textStyle: StyleProp<TextStyle> }) {
  const styles = useStyles();
  return (
    <View style={styles.place}>
      <Text style={[textStyle, styles.amount]}>{numberToStringWithSeparator(amount)}</Text>
      <View style={styles.strike} />
    </View>
  );
}

const RED = 'rgb(255, 84, 74)';

const useStyles = createStyles(() => ({
  place: { justifyContent: 'center' },
  amount: { color: RED },
  strike: {
    position: 'absolute',
    left: -2 * hairline,
    right: -2 * hairline,
    height: 2 * hairline,
    backgroundColor: RED,
    transform: [{ rotate: '-8deg' }],
  },
}));
