import { FlatList, StyleSheet } from 'react-native';
import {
  catchHandler,
  dispatch,
  setFriendsOnlineUsers,
  updateUserAccountItems,
  useLoad,
  useOnLeave,
  useOnlineUsers,
  useScale,
} from '../../core';
import { ColumnTitles, type Friend, FriendRow, LoadedView, rankingWidths } from '../../frame';
import { getFriends } from '../api';

function FriendsListHeader() {
  const widths = rankingWidths(useScale());
  return (
    <ColumnTitles
      columns={[
        ['Pos', widths.TEAM_STATS_CONTAINER_WIDTH],
        ['', widths.COUNTRY_FLAG_CONTAINER_WIDTH],
        ['Player'],
        ['Team', widths.TEAM_LOGO_CONTAINER_WIDTH],
        ['Level', widths.PLAYER_LEVEL_CONTAINER_WIDTH],
      ]}
    />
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

const styles = StyleSheet.create({ list: { width: '100%', flex: 1 } });
