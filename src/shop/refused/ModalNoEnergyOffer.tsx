import { Text, View } from 'react-native';
import {
  createStyles,
  ENERGY_REFILL_UNITS,
  ModalTypes,
  numberToStringWithSeparator,
  shownEnergy,
  useAppSelector,
  useIsAnniversarySeason,
  useScale,
  useTranslation,
} from '../../core';
import {
  CloseModalButton,
  Dialog,
  RewardAmountContainer,
  spokenReward,
  useCloseModal,
  useCloseWithMore,
  useCloseWithout,
} from '../../frame';
import { offerInvitation } from '../../profile';
import { type Offer, OfferType } from '../../protocol';
import {
  Button,
  countdownText,
  ImageIcon,
  OfferTag,
  Picture,
  PressGuard,
  Translation,
  useSecondsLeft,
  withCollectTriggerLayout,
} from '../../ui';
import { OldAmount } from '../cards/OldAmount';
import { useBuyEnergy, useForSale } from '../useBuyEnergy';

const BuyButton = withCollectTriggerLayout(Button);

function NextEnergyCountdown() {
  const styles = useStyles();
  const { nextEnergyIn, updatedAt } = useAppSelector(({ userAccount }) => userAccount.energyData);
  const countdown = countdownText(useSecondsLeft(nextEnergyIn, updatedAt));
  return (
    <Translation
      textContainer
      textStyles={styles.wait}
      values={{ countdown, energy: ENERGY_REFILL_UNITS }}
      icons={[{ type: 'ENERGY', propStyles: styles.waitIcon }]}
    >
      Or wait #countdown# for #energy# #icon# Energy
    </Translation>
  );
}

function BuyEnergy({ pack }: { pack: Offer['pack'] }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const gold = useTranslation('GOLD');
  const { id, amount = 0, oldAmount, price = 0 } = pack;
  const close = useCloseModal();
  const { collect: buy, isCollecting: isBuying } = useBuyEnergy(
    { id, amount, price },
    {
      onPaid: close,
      // The answer's offers are left out, so that this one stays.
      balances: ({ energyData, hardCurrency }) => [{ energyData, hardCurrency }],
      // Closed, so that the modal about the lack of gold does not lead back here.
      onRefused: ({ type }) => type === ModalTypes.NoHardCurrency && close(),
    },
  );
  return (
    <>
      <View accessible role="img" aria-label={spokenReward({ type: 'energy', amount })}>
        <RewardAmountContainer>
          <ImageIcon type="ENERGY" height={vspt(11)} />
          <Text style={styles.amount}>{numberToStringWithSeparator(amount)}</Text>
          <View style={styles.oldAmount}>
            <OldAmount amount={oldAmount} textStyle={styles.old} />
          </View>
        </RewardAmountContainer>
      </View>
      <BuyButton label={`${price} ${gold}`} isLoading={isBuying} onPress={buy} propStyles={styles.button}>
        <ImageIcon type="HARDCURRENCY" height={vspt(10)} />
        <Text style={styles.price}>{price}</Text>
      </BuyButton>
      <PressGuard />
    </>
  );
}

const isMeant = ({ offerType, currencyType }: Offer) =>
  offerType === OfferType.ENERGY_FOR_GOLD && currencyType === 'energy';

/** Offers energy at a better price than the shop when the player runs out of it. */
export function ModalNoEnergyOffer() {
  const styles = useStyles();
  const close = useCloseModal();
  const isAnniversary = useIsAnniversarySeason();
  const latest = useAppSelector(({ userAccount }) => userAccount.userOffers.find(isMeant));
  const offer = useForSale(latest, (sale) => sale?.pack.id ?? 0);
  useCloseWithout(!!offer);
  useCloseWithMore(useAppSelector(shownEnergy), ENERGY_REFILL_UNITS);

  const closeModal = () => {
    close();
    void offerInvitation();
  };

  if (!offer) return null;
  return (
    <Dialog
      title="KEEP PLAYING!"
      header={<CloseModalButton onPress={closeModal} />}
      picture={isAnniversary ? 'anniversary_season_bg_missions_reward' : 'bg_edit_avatar'}
      scene={
        <View>
          <Picture name="jackpot_energy" style={styles.picture} />
          <OfferTag value={offer.bonusValue ?? 0} propStyles={styles.tag} />
        </View>
      }
      footerStyles={styles.footer}
    >
      <BuyEnergy key={offer.pack.id} pack={offer.pack} />
      <NextEnergyCountdown />
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  picture: { height: vspt(50) },
  tag: { position: 'absolute', top: 0, right: -hspt(36) },
  footer: { height: 'auto', gap: vspt(5), paddingVertical: vspt(7) },
  amount: { ...text.h6, marginLeft: hspt(6) },
  oldAmount: { marginLeft: hspt(8) },
  old: text.h7,
  button: { width: hspt(180), height: vspt(26) },
  price: { ...text.h5, marginLeft: hspt(6) },
  wait: { ...text.p7, textAlign: 'center' },
  waitIcon: { height: vspt(8) },
}));
