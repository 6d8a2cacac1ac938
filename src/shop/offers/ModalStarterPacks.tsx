import { Text, View } from 'react-native';
import { createStyles, numberToStringWithSeparator, starterPackOf, useScale } from '../../core';
import { CloseModalButton, Dialog, energyAndGold, RewardAmountContainer, rewardKind, spokenReward } from '../../frame';
import { type Offer, OfferType } from '../../protocol';
import { ImageIcon } from '../../ui';
import { useShownOffer } from './useShownOffer';

function StarterPackRewards({ pack }: Pick<Offer, 'pack'>) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.rewards}>
      {energyAndGold(pack.energyAmount, pack.hardCurrencyAmount).map((reward) => (
        <View key={reward.type} accessible role="img" aria-label={spokenReward(reward)}>
          <RewardAmountContainer propStyles={styles.reward}>
            <ImageIcon type={rewardKind(reward.type).icon} height={vspt(11)} />
            <Text style={styles.amount}>{numberToStringWithSeparator(reward.amount)}</Text>
          </RewardAmountContainer>
        </View>
      ))}
    </View>
  );
}

/** Packs with energy and gold, which grow with the player's level. */
export function ModalStarterPacks() {
  const offer = useShownOffer(({ offerType }) => offerType === OfferType.STARTER_PACK);
  if (!offer) return null;
  const { title, picture } = starterPackOf(offer.level);
  return (
    <Dialog title={title} header={<CloseModalButton />} picture={picture}>
      <StarterPackRewards pack={offer.pack} />
    </Dialog>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  rewards: { flexDirection: 'row', justifyContent: 'center', gap: hspt(8) },
  reward: { gap: hspt(6) },
  amount: text.h6,
}));
