import { useEffect } from 'react';
import { View } from 'react-native';
import { createStyles, dispatch, setSearchedTeamName, TransferWindowStatuses } from '../../core';
import { SearchInput, SearchTeamChosenFilters, TeamList, useTeamList } from '../../teams';

/** A search made in the game must not filter the teams here, nor the other way round. */
const useFreshSearch = () => {
  useEffect(() => {
    const forget = () => {
      dispatch(setSearchedTeamName(''));
    };
    forget();
    return forget;
  }, []);
};

/** The teams that a player without one can view, search and join. */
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
