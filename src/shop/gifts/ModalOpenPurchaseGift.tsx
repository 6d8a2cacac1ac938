import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { UserAvatar } from '../../emblems';
import {
  CollectRewards,
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  ConfettiAnimation,
  GiftOpenAnimation,
  spokenReward,
  useCollect,
  useHasPassed,
  useCloseModal,
} from '../../frame';
import { collectNews } from '../../home';
import type { NewsEvent, Player, Reward } from '../../protocol';
import { Announcement, hardTextShadow, Translation } from '../../ui';
import { showOwnGift } from './ownGift';

/** Milliseconds until the gift springs open. */
export const GIFT_ANIMATION_OPEN_DELAY = 800;

interface OpenPurchaseGiftProps {
  gift: Reward;
  /** The news that has brought it; a gift without one is the player's own, and paid. */
  event?: Pick<NewsEvent, 'id' | 'sender'>;
}

function ModalHeader({ giftSender }: { giftSender?: Player }) {
  const styles = useStyles();
  const { vspt } = useScale();
  if (!giftSender) return <CommonModalHeader title="OPEN GIFT" mood="reward" />;
  return (
    <CommonModalHeader mood="reward" propStyles={styles.header}>
      <UserAvatar avatar={giftSender.avatar} height={vspt(26)} />
      <View style={styles.sender}>
        <Text numberOfLines={1} style={styles.name}>
          {giftSender.playerUsername}
        </Text>
        <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
          sent you a bonus gift
        </Translation>
      </View>
    </CommonModalHeader>
  );
}

/** What was in it. */
function ModalFooter({ gift, event }: OpenPurchaseGiftProps) {
  const close = useCloseModal();
  const collecting = useCollect({
    name: event ? `news ${event.id}` : 'own gift',
    request: () => (event ? collectNews(event.id) : Promise.resolve({ success: true as const })),
    rewards: [gift],
    pause: 500,
    // The levels' rewards are not in the balances beside them.
    balances: ({ energyData, hardCurrency, levelData }) => [{ energyData, hardCurrency }, { levelData }],
    onPaid: event ? undefined : showOwnGift,
    close,
    isOffered: true,
  });
  return <CollectRewards rewards={[gift]} {...collecting} />;
}

/** A bonus gift springs open. */
export function ModalOpenPurchaseGift({ gift, event }: OpenPurchaseGiftProps) {
  const styles = useStyles();
  const isOpen = useHasPassed(GIFT_ANIMATION_OPEN_DELAY);
  // Whoever goes without the last press has his gift all the same.
  useEffect(() => (event ? undefined : () => void showOwnGift()), [event]);
  return (
    <>
      <CommonModalContainer>
        <ModalHeader giftSender={event?.sender} />
        <CommonModalBgContainer bgUri="bg_purchase_gifts">
          <GiftOpenAnimation />
        </CommonModalBgContainer>
        <CommonModalFooterContainer propStyles={styles.footer}>
          <Announcement text={isOpen ? spokenReward(gift) : ''} />
          {isOpen && <ModalFooter gift={gift} event={event} />}
        </CommonModalFooterContainer>
      </CommonModalContainer>
      <ConfettiAnimation after={GIFT_ANIMATION_OPEN_DELAY} />
    </>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  header: { flexDirection: 'row', gap: hspt(8) },
  sender: { maxWidth: '70%', flexDirection: 'row', alignItems: 'center', gap: hspt(5) },
  name: { ...text.h7, ...hardTextShadow, flexShrink: 1 },
  text: text.p7,
  footer: { paddingHorizontal: hspt(20) },
}));
