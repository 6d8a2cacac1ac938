import { View } from 'react-native';
import { createStyles, tellFailure, TransferWindowStatuses } from '../../core';
import { SearchInput, SearchTeamChosenFilters, TeamList, useTeamList } from '../../teams';

/** The teams that a player without one can look at, search and join. */
export function TeamChoice() {
  const styles = useStyles();
  const { offer, ...list } = useTeamList({ onFailure: (error) => tellFailure(error, 'teams') });
  return (
    <View style={styles.area}>
      {offer?.transferWindow?.status === TransferWindowStatuses.OPEN && <SearchInput />}
      <SearchTeamChosenFilters />
      <TeamList {...list} canTakeOverTeam={!!offer?.canTakeOverTeam && !list.hasFoundNothing} />
    </View>
  );
}

const useStyles = createStyles(() => ({ area: { flex: 1, width: '90%' } }));
