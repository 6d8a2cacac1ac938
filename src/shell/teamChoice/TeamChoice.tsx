import { View } from 'react-native';
import { createStyles, TransferWindowStatuses } from '../../core';
import { SearchInput, SearchTeamChosenFilters, TeamList, useTeamList } from '../../teams';
import { showFailure } from '../showFailure';

/** The teams that a player without one can look at, search and join. */
export function TeamChoice() {
  const styles = useStyles();
  const { offer, ...list } = useTeamList({ onFailure: showFailure });
  return (
    <View style={styles.area}>
      {offer?.transferWindow.status === TransferWindowStatuses.OPEN && <SearchInput />}
      <SearchTeamChosenFilters />
      <TeamList {...list} canTakeOverTeam={!!offer?.canTakeOverTeam && !list.hasFoundNothing} />
    </View>
  );
}

const useStyles = createStyles(() => ({ area: { flex: 1, width: '90%' } }));
