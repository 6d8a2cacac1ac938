import { View } from 'react-native';
import { createStyles, useIsGiftsOnPurchasesSeason, useScale } from '../../core';
import { FitText, ImageIcon, PictureBackground } from '../../ui';

/** The number of bonus gifts in a pack, in seasons that have them. */
export function PurchaseGiftsCount({ amount = 0 }: { amount?: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const isGiftsSeason = useIsGiftsOnPurchasesSeason();
  if (!isGiftsSeason || amount === 0) return null;
  return (
    <View style={styles.row}>
      <PictureBackground name="s31_icon_pack_gift_bg" style={styles.badge}>
        <FitText style={styles.amount}>{`+${amount}`}</FitText>
        <ImageIcon type="PACK_GIFT" height={vspt(8)} />
      </PictureBackground>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { zIndex: 1, height: vspt(10), alignItems: 'center', justifyContent: 'center' },
  badge: {
    height: vspt(10),
    aspectRatio: 3.2456,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: hspt(4),
  },
  amount: text.h7,
}));
