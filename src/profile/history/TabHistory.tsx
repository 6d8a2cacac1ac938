import { FlatList } from 'react-native';
import { useAppSelector } from '../../core';
import { PlayerSeason } from './PlayerSeason';

/** The player's seasons, the newest first. */
export function TabHistory() {
  const seasons = useAppSelector(({ playerProfile }) => playerProfile.playerSeasons);
  return (
    <FlatList
      data={seasons}
      keyExtractor={({ seasonNumber }) => String(seasonNumber)}
      renderItem={({ item }) => <PlayerSeason season={item} />}
      initialNumToRender={3}
      windowSize={7}
      directionalLockEnabled
    />
  );
}
