import { useEffect, useRef } from 'react';
import { FlatList } from 'react-native';
import { useAppSelector } from '../../core';
import { claimOnShelf } from '../claim/claims';
import type { PlayerProfile } from '../playerProfile.slice';
import { PlayerSeason } from './PlayerSeason';

/** Renders as many seasons as fit on screen, or more to include the shelf of a trophy being claimed. */
const seasonsAtOnce = ({ playerSeasons, claimTrophyEvents }: PlayerProfile) => {
  const claimed = claimTrophyEvents.map(({ competition }) => competition.seasonNumber);
  return Math.max(3, playerSeasons.findLastIndex(({ seasonNumber }) => claimed.includes(seasonNumber)) + 1);
};

/** The player's seasons in the server's order. */
export function TabHistory() {
  const list = useRef<FlatList>(null);
  const seasons = useAppSelector(({ playerProfile }) => playerProfile.playerSeasons);
  const atOnce = useAppSelector(({ playerProfile }) => seasonsAtOnce(playerProfile));
  const claimedSeason = useAppSelector((state) => claimOnShelf(state)?.competition.seasonNumber);
  const shelf = seasons.findIndex(({ seasonNumber }) => seasonNumber === claimedSeason);

  useEffect(() => {
    if (shelf > 0) list.current?.scrollToIndex({ index: shelf, viewPosition: 0.5 });
  }, [shelf]);

  return (
    <FlatList
      ref={list}
      data={seasons}
      keyExtractor={({ seasonNumber }) => String(seasonNumber)}
      renderItem={({ item }) => <PlayerSeason season={item} />}
      initialNumToRender={atOnce}
      onScrollToIndexFailed={() => undefined}
      windowSize={7}
      directionalLockEnabled
    />
  );
}
