import { useEffect } from 'react';
import { View } from 'react-native';
import { createStyles, dispatch, setSearchedTeamName, TransferWindowStatuses } from '../../core';
import { SearchInput, SearchTeamChosenFilters, TeamList, useTeamList } from '../../teams';

/** A name searched for in the game must not hide the teams here, where it may not even be seen, nor the other way round. */
const useFreshSearch = () => {
  useEffect(() => {
    const forget = () => {
      dispatch(setSearchedTeamName(''));
    };
    forget();
    return forget;
  }, []);
};

/** The teams that a player without one can look at, search and join. */
export function TeamChoice() {
  const styles = useStyles();
  useFreshSearch();
  const { offer, ...list } = useTeamList();
  return (
    <View style={styles.area}>
      {offer?.transferWindow?.status === TransferWindowStatuses.OPEN && <SearchInput />}
      <SearchTeamChosenFilters />
      <TeamList {...list} canTakeOverTeam={!!offer?.canTakeOverTeam && !list.hasFoundNothing} />
    </View>
  );
}

const useStyles = createStyles(() => ({ area: { flex: 1, width: '90%' } }));
