import { FlatList } from 'react-native';
import { createStyles, type Failure, ModalTypes, openModal, useScale } from '../../core';
import { LoadFailure, NothingFound } from '../../frame';
import type { TeamRow as Team } from '../../protocol';
import { LoadingContainer } from '../../ui';
import { TakeOverTeamRow, TeamRow, teamRowDistance } from './TeamRow';

interface TeamListProps {
  teams: readonly Team[];
  isLoading: boolean;
  failure?: Failure;
  loadAgain: () => void;
  /** The player may found a team of his own. */
  canTakeOverTeam: boolean;
  /** Without it a press opens the team's profile. */
  onPress?: (teamId: number) => unknown;
}

export function TeamList({ teams, isLoading, failure, loadAgain, canTakeOverTeam, onPress }: TeamListProps) {
  const styles = useStyles();
  const length = teamRowDistance(useScale());
  if (isLoading) return <LoadingContainer />;
  if (failure) return <LoadFailure {...failure} onRetry={loadAgain} />;
  return (
    <FlatList
      data={teams}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <TeamRow team={item} onPress={onPress && (() => onPress(item.id))} />}
      getItemLayout={(_, index) => ({ length, offset: length * index, index })}
      initialNumToRender={12}
      windowSize={7}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
      ListEmptyComponent={NothingFound}
      ListFooterComponent={
        canTakeOverTeam ? <TakeOverTeamRow onPress={() => openModal({ type: ModalTypes.TakeOverTeam })} /> : null
      }
    />
  );
}

const useStyles = createStyles(({ vspt }) => ({
  list: { flex: 1, width: '100%' },
  content: { paddingBottom: vspt(20) },
}));
