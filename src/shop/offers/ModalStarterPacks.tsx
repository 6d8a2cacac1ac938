import { Text, View } from 'react-native';
import { createStyles, numberToStringWithSeparator, OfferType, starterPackOf, useScale } from '../../core';
import {
  CloseModalButton,
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  rewardKind,
  RewardAmountContainer,
  spokenReward,
} from '../../frame';
import type { Offer, Reward } from '../../protocol';
import { ImageIcon } from '../../ui';
import { useShownOffer } from './useShownOffer';

const getRewards = ({ energyAmount = 0, hardCurrencyAmount = 0 }: Offer['pack']): Reward[] =>
  [
    { type: 'energy' as const, amount: energyAmount },
    { type: 'hardCurrency' as const, amount: hardCurrencyAmount },
  ].filter(({ amount }) => amount !== 0);

function StarterPackRewards({ pack }: Pick<Offer, 'pack'>) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.rewards}>
      {getRewards(pack).map((reward) => (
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
    <CommonModalContainer>
      <CommonModalHeader title={title}>
        <CloseModalButton />
      </CommonModalHeader>
      <CommonModalBgContainer bgUri={picture} />
      <CommonModalFooterContainer>
        <StarterPackRewards pack={offer.pack} />
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  rewards: { flexDirection: 'row', justifyContent: 'center', gap: hspt(8) },
  reward: { gap: hspt(6) },
  amount: text.h6,
}));
