import { useEffect } from 'react';
import { FlatList, View } from 'react-native';
import {
  catchHandler,
  COLORS,
  createStyles,
  setFriendsOnlineUsers,
  updateUserAccountItems,
  useAppDispatch,
  useLoad,
  useOnlineUsers,
} from '../../core';
import { type Friend, FriendRow, LoadedView, rankingWidths, ROW_INSET } from '../../frame';
import { ListHeaderBackground, Translation } from '../../ui';
import { getFriends } from '../api';

function FriendsListHeader() {
  const styles = useStyles();
  const title = (text: string) => (
    <Translation textStyles={styles.title} numberOfLines={1} adjustsFontSizeToFit>
      {text}
    </Translation>
  );
  return (
    <ListHeaderBackground propStyles={styles.titles}>
      <View style={styles.position}>{title('Pos')}</View>
      <View style={styles.flag} />
      <View style={styles.player}>{title('Player')}</View>
      <View style={styles.team}>{title('Team')}</View>
      <View style={styles.level}>{title('Level')}</View>
    </ListHeaderBackground>
  );
}

/** Who of them is there now. */
function FriendsOnlineUsers({ friends }: { friends: readonly Friend[] }) {
  const dispatch = useAppDispatch();
  const ids = friends.map(({ user }) => user.id);
  useOnlineUsers('friendsScreen', ids, (online) => dispatch(setFriendsOnlineUsers(online)));
  useEffect(
    () => () => {
      dispatch(setFriendsOnlineUsers([]));
    },
    [dispatch],
  );
  return null;
}

export function FriendsList() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const load = useLoad('friends', {
    request: getFriends,
    onAnswer: ({ friendsInvites }) => dispatch(updateUserAccountItems({ friendsInvites })),
    onFailure: (error) => catchHandler(error, 'friends'),
  });
  return (
    <LoadedView load={load}>
      {({ rankings }) => (
        <>
          <FriendsListHeader />
          <FlatList
            data={rankings}
            keyExtractor={({ user }) => String(user.id)}
            renderItem={({ item, index }) => <FriendRow player={item} position={index + 1} />}
            directionalLockEnabled
            style={styles.list}
          />
          <FriendsOnlineUsers friends={rankings} />
        </>
      )}
    </LoadedView>
  );
}

const useStyles = createStyles((scale) => {
  const { hspt, text } = scale;
  const widths = rankingWidths(scale);
  return {
    titles: { alignItems: 'center', paddingRight: hspt(ROW_INSET) },
    title: { ...text.p8, color: COLORS.LIGHT_BLUE },
    position: { width: widths.TEAM_STATS_CONTAINER_WIDTH, alignItems: 'center' },
    flag: { width: widths.COUNTRY_FLAG_CONTAINER_WIDTH },
    player: { flex: 1, alignItems: 'flex-start', paddingLeft: hspt(4) },
    team: { width: widths.TEAM_LOGO_CONTAINER_WIDTH, alignItems: 'center' },
    level: { width: widths.PLAYER_LEVEL_CONTAINER_WIDTH, alignItems: 'center' },
    list: { width: '100%', flex: 1 },
  };
});
