import { Text, View } from 'react-native';
import { BETTER_PACKS, createStyles, numberToStringWithSeparator, useScale } from '../../core';
import { CountdownContainer } from '../../events';
import { CloseModalButton, Dialog, RewardAmountContainer, spokenReward } from '../../frame';
import { type Offer, OfferType } from '../../protocol';
import { ImageIcon } from '../../ui';
import { OfferTag, offerTitle } from '../cards/offerTags';
import { OldAmount } from '../cards/OldAmount';
import { PurchaseGiftsCount } from '../cards/PurchaseGiftsCount';
import { useShownOffer } from './useShownOffer';

function BetterAmount({ pack: { amount = 0, oldAmount } }: Pick<Offer, 'pack'>) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View accessible role="img" aria-label={spokenReward({ type: 'hardCurrency', amount })}>
      <RewardAmountContainer propStyles={styles.amounts}>
        <ImageIcon type="HARDCURRENCY" height={vspt(11)} />
        <OldAmount amount={oldAmount} textStyle={styles.old} />
        <Text style={styles.amount}>{numberToStringWithSeparator(amount)}</Text>
      </RewardAmountContainer>
    </View>
  );
}

/** Offers a pack with more gold than usual. */
export function ModalBetterPack() {
  const styles = useStyles();
  const offer = useShownOffer(({ offerType }) => BETTER_PACKS.includes(offerType));
  if (!offer) return null;
  const { offerType, pack, expiresIn, updatedAt } = offer;
  return (
    <Dialog
      title={offerType === OfferType.EXTRA_GOLD ? '+100% EXTRA GOLD' : 'HUGE OFFER!'}
      header={<CloseModalButton />}
      picture="bg_better_pack"
      scene={<OfferTag title={offerTitle(offerType)} />}
      footerStyles={styles.footer}
    >
      <BetterAmount pack={pack} />
      <PurchaseGiftsCount amount={pack.purchaseGiftsCount} />
      <CountdownContainer endsIn={expiresIn} updatedAt={updatedAt} />
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  footer: { gap: vspt(4) },
  amounts: { gap: hspt(7) },
  amount: text.h6,
  old: text.h7,
}));
