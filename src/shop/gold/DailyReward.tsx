import { Text, View } from 'react-native';
import { createStyles, ModalTypes, openUnasked, readState, useAppSelector, useScale } from '../../core';
import { CountdownContainer } from '../../events';
import { CollectButton, isAwaited, useCollect, useCloseModal } from '../../frame';
import { WEBSHOP_URL } from '../../platform/settings';
import { hairline, ImageIcon, PictureBackground, Translation, useSecondsLeft } from '../../ui';
import { collectDailyReward } from '../api';
import { FREE_ITEMS_HEIGHT } from '../cards/sizes';
import { shownTab } from '../shownTab';

const DAILY_GOLD = 'daily gold';

function RewardAvailableContainer({ amount }: { amount: number }) {
  const styles = useStyles();
  const close = useCloseModal();
  const { vspt } = useScale();
  const collecting = useCollect({
    name: DAILY_GOLD,
    request: collectDailyReward,
    rewards: [{ type: 'hardCurrency', amount }],
    onPaid: (answer) => {
      if (!answer?.hasDailyStreak || !WEBSHOP_URL) return;
      const state = readState();
      // Whoever waits no more, or has gone on inside the shop, keeps his page.
      if (isAwaited(DAILY_GOLD) && shownTab(state) === 'GOLD' && !state.shopModal.sendGifts) close();
      openUnasked({ type: ModalTypes.WebshopDailyStreak });
    },
  });
  return (
    <View style={styles.available}>
      <View style={styles.pill}>
        <Text style={styles.amount}>{`+${amount}`}</Text>
        <ImageIcon type="HARDCURRENCY" height={vspt(8)} />
      </View>
      <CollectButton {...collecting} propStyles={styles.collect} captionStyles={styles.caption}>
        COLLECT
      </CollectButton>
    </View>
  );
}

function RewardToCome({ amount }: { amount: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { hardCurrency, updatedAt } = useAppSelector(({ userAccount }) => userAccount.dailyRewards);
  return (
    <>
      <ImageIcon type="HARD_CURRENCY_REWARD" height={vspt(23)} />
      <View>
        <View style={styles.row}>
          <Text style={styles.text}>{`+${amount}`}</Text>
          <ImageIcon isSilent type="HARDCURRENCY" height={vspt(7)} />
          <Translation textStyles={styles.text}>Gold in:</Translation>
        </View>
        <CountdownContainer endsIn={hardCurrency.collectIn} updatedAt={updatedAt} />
      </View>
    </>
  );
}

/** Free gold, once a day. */
export function DailyReward() {
  const styles = useStyles();
  const { hardCurrency, updatedAt } = useAppSelector(({ userAccount }) => userAccount.dailyRewards);
  const isWaiting = useSecondsLeft(hardCurrency.collectIn, updatedAt) > 0;
  return (
    <PictureBackground name="bg_shop_free_items" resizeMode="stretch" style={styles.box}>
      {isWaiting ? (
        <RewardToCome amount={hardCurrency.amount} />
      ) : (
        <RewardAvailableContainer amount={hardCurrency.amount} />
      )}
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, letters, text }) => ({
  box: {
    width: '100%',
    height: vspt(FREE_ITEMS_HEIGHT),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: hspt(12),
  },
  available: { alignItems: 'center', gap: vspt(2) },
  pill: {
    minWidth: hspt(100),
    height: vspt(13),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: hspt(4),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(6.5),
    backgroundColor: 'rgba(21, 22, 28, 0.75)',
  },
  // Android's own line is higher than the pill, and would begin at its upper edge.
  amount: { ...text.h6, lineHeight: letters(12) },
  collect: { width: hspt(100), height: vspt(16) },
  caption: text.h7small,
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: hspt(4) },
  text: text.h7small,
}));
