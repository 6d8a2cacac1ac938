import { useState } from 'react';
import { FlatList, View } from 'react-native';
import {
  catchHandler,
  createStyles,
  MODAL_PICTURE_RATIO,
  useAppSelector,
  useBusy,
  useLoad,
  useScale,
} from '../../core';
import { ColumnTitles, LoadedView, NothingFound } from '../../frame';
import { hardTextShadow, ModalGround, SlidingPage, Translation } from '../../ui';
import { getGiftReceivers } from '../api';
import { GiftsCount } from './GiftsCount';
import { type GiftReceiver, PlayerRow, ROW_ACTION_WIDTH, TEAM_LOGO_CONTAINER_WIDTH } from './PlayerRow';
import { sendGift } from './sendGift';
import { ShopConfirmOpenGiftAction } from './ShopConfirmOpenGiftAction';

function PlayersListHeader() {
  const { hspt } = useScale();
  const columns = [
    ['', hspt(4)],
    ['Player'],
    ['Team', hspt(TEAM_LOGO_CONTAINER_WIDTH)],
    ['', hspt(ROW_ACTION_WIDTH)],
  ] as const;
  return <ColumnTitles columns={columns} />;
}

interface SendGiftsPageProps {
  players: readonly GiftReceiver[];
  onLoaded: (players: readonly GiftReceiver[]) => void;
  isSending: boolean;
  onSendGift: (userId: number) => Promise<void>;
}

function SendGiftsPage({ players, onLoaded, ...sending }: SendGiftsPageProps) {
  const styles = useStyles();
  const load = useLoad('receivers', {
    request: getGiftReceivers,
    onAnswer: onLoaded,
    onFailure: (error) => catchHandler(error, 'purchase-gifts/friends-and-teammates'),
  });
  return (
    <>
      <View style={styles.header}>
        <ModalGround at="top" picture="bg_purchase_gifts" />
        <Translation textStyles={styles.name}>BONUS GIFTS</Translation>
        <GiftsCount />
      </View>
      <PlayersListHeader />
      {/* The old list stays visible during a reload. */}
      <LoadedView load={players.length ? { ...load, answer: players } : load}>
        {() => (
          <FlatList
            data={players}
            keyExtractor={({ user }) => `${user.id}-${user.playerUsername}`}
            renderItem={({ item, index }) => <PlayerRow player={item} place={index} {...sending} />}
            ListEmptyComponent={NothingFound}
            style={styles.list}
          />
        )}
      </LoadedView>
    </>
  );
}

/** The page for sending bonus gifts to friends and team-mates, or opening them oneself. */
export function ShopSendGifts() {
  const { sendGifts, confirmOpenGift } = useAppSelector(({ shopModal }) => shopModal);
  const [players, setPlayers] = useState<readonly GiftReceiver[]>([]);
  const { isBusy, run: send } = useBusy(async (userId: number) => {
    const hasArrived = await sendGift(userId);
    if (!hasArrived) return;
    setPlayers((rows) => rows.map((row) => (row.user.id === userId ? { ...row, giftSent: true } : row)));
  });
  return (
    <>
      <SlidingPage subject={sendGifts} isCovered={confirmOpenGift}>
        {() => <SendGiftsPage players={players} onLoaded={setPlayers} isSending={isBusy} onSendGift={send} />}
      </SlidingPage>
      {confirmOpenGift && <ShopConfirmOpenGiftAction onConfirm={send} />}
    </>
  );
}

const useStyles = createStyles(({ vspt, text, MODAL_HEADER_BAR_HEIGHT }) => ({
  header: {
    width: '100%',
    aspectRatio: MODAL_PICTURE_RATIO,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingTop: MODAL_HEADER_BAR_HEIGHT,
  },
  name: { ...text.h5, ...hardTextShadow },
  // The margin keeps the rows above the modal's round corners.
  list: { width: '100%', flex: 1, marginBottom: vspt(2) },
}));
