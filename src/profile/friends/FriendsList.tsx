import { FlatList, View } from 'react-native';
import {
  catchHandler,
  createStyles,
  dispatch,
  setFriendsOnlineUsers,
  updateUserAccountItems,
  useLoad,
  useOnLeave,
  useOnlineUsers,
} from '../../core';
import { ColumnTitle, type Friend, FriendRow, LoadedView, rankingWidths, ROW_INSET } from '../../frame';
import { ListHeaderBackground } from '../../ui';
import { getFriends } from '../api';

function FriendsListHeader() {
  const styles = useStyles();
  return (
    <ListHeaderBackground propStyles={styles.titles}>
      <ColumnTitle propStyles={styles.position}>Pos</ColumnTitle>
      <View style={styles.flag} />
      <ColumnTitle propStyles={styles.player}>Player</ColumnTitle>
      <ColumnTitle propStyles={styles.team}>Team</ColumnTitle>
      <ColumnTitle propStyles={styles.level}>Level</ColumnTitle>
    </ListHeaderBackground>
  );
}

/** Follows which friends are online. */
function FriendsOnlineUsers({ friends }: { friends: readonly Friend[] }) {
  const ids = friends.map(({ user }) => user.id);
  useOnlineUsers('friendsScreen', ids, (online) => dispatch(setFriendsOnlineUsers(online)));
  useOnLeave(() => dispatch(setFriendsOnlineUsers([])));
  return null;
}

export function FriendsList() {
  const styles = useStyles();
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
  const { hspt } = scale;
  const widths = rankingWidths(scale);
  return {
    titles: { alignItems: 'center', paddingRight: hspt(ROW_INSET) },
    position: { width: widths.TEAM_STATS_CONTAINER_WIDTH },
    flag: { width: widths.COUNTRY_FLAG_CONTAINER_WIDTH },
    player: { flex: 1, alignItems: 'flex-start', paddingLeft: hspt(4) },
    team: { width: widths.TEAM_LOGO_CONTAINER_WIDTH },
    level: { width: widths.PLAYER_LEVEL_CONTAINER_WIDTH },
    list: { width: '100%', flex: 1 },
  };
});
