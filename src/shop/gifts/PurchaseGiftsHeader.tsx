import { View } from 'react-native';
import {
  COMMON_GRADIENT_COLORS,
  createStyles,
  dispatch,
  useAppSelector,
  useIsGiftsOnPurchasesSeason,
} from '../../core';
import { Button, hairline, LinearGradient, PictureBackground, Translation } from '../../ui';
import { setModalShopPurchaseGiftsNumber, setModalShopSendGifts } from '../shopModal.slice';
import { GiftsExpireCountdown } from './GiftsExpireCountdown';
import { NumberOfGifts } from './NumberOfGifts';

/** Advertises the packs with bonus gifts. */
function EmptyGifts() {
  const styles = useStyles();
  return (
    <PictureBackground name="bg_shop_gifts_info" style={styles.info}>
      <Translation textStyles={styles.infoText} numberOfLines={3} adjustsFontSizeToFit>
        Bonus gifts on selected packs
      </Translation>
    </PictureBackground>
  );
}

function ShopHeaderGiftsAction() {
  const styles = useStyles();
  const isGiftsSeason = useIsGiftsOnPurchasesSeason();
  return (
    <LinearGradient {...COMMON_GRADIENT_COLORS} style={styles.box}>
      {!isGiftsSeason && <GiftsExpireCountdown onTimeExpired={() => dispatch(setModalShopPurchaseGiftsNumber(0))} />}
      <NumberOfGifts />
      <Button onPress={() => dispatch(setModalShopSendGifts(true))} propStyles={styles.send}>
        SEND
      </Button>
    </LinearGradient>
  );
}

/** The player's bonus gifts from packs, on the right of the shop's header. */
export function PurchaseGiftsHeader() {
  const styles = useStyles();
  const isGiftsSeason = useIsGiftsOnPurchasesSeason();
  const isLoaded = useAppSelector(({ shopModal }) => shopModal.energyPacks.length > 0);
  const hasGifts = useAppSelector(({ shopModal }) => shopModal.purchaseGifts.numberOfGifts > 0);
  if (!isLoaded || (!hasGifts && !isGiftsSeason)) return null;
  return <View style={styles.place}>{hasGifts ? <ShopHeaderGiftsAction /> : <EmptyGifts />}</View>;
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  place: { flex: 1, alignItems: 'flex-end', justifyContent: 'center', paddingRight: hspt(8) },
  info: {
    height: vspt(30),
    aspectRatio: 2.4,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: hspt(5),
  },
  infoText: { ...text.h9, width: hspt(66), textAlign: 'left', textTransform: 'uppercase' },
  box: {
    height: '92%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.4)',
    borderRadius: vspt(2),
  },
  send: { width: '80%', height: vspt(17) },
}));
