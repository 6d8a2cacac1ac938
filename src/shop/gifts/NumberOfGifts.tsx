import { Text, View } from 'react-native';
import { createStyles, useAppSelector, useScale, useTranslation } from '../../core';
import { ImageIcon } from '../../ui';

/** The number of bonus gifts that the player can send. */
export function NumberOfGifts() {
  const styles = useStyles();
  const { vspt } = useScale();
  const name = useTranslation('BONUS GIFTS');
  const count = useAppSelector(({ shopModal }) => shopModal.purchaseGifts.numberOfGifts);
  return (
    <View accessible role="img" aria-label={`${name}: ${count}`} style={styles.pill}>
      <ImageIcon type="PACK_GIFT" height={vspt(11)} />
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  pill: {
    minWidth: '80%',
    height: vspt(14),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: hspt(6),
    paddingHorizontal: hspt(8),
    borderRadius: vspt(7),
    backgroundColor: 'rgba(21, 22, 28, 0.75)',
  },
  count: text.h6small,
}));
