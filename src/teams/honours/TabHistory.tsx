import { FlatList } from 'react-native';
import type { Loaded } from '../../core';
import { LoadedView, NothingFound, ProfileHistoryTrophy } from '../../frame';
import { ProfileSectionBg, SectionTitle, TrophyShelf } from '../../profile';
import type { GetRoutes } from '../../protocol';

type TeamHistory = GetRoutes['teams/:id/history'];

function Season({ season: { seasonNumber, trophies } }: { season: TeamHistory['teamSeasons'][number] }) {
  return (
    <ProfileSectionBg>
      <SectionTitle values={{ number: seasonNumber }}>SEASON #number#</SectionTitle>
      <TrophyShelf
        hasBottomRadius
        trophies={trophies}
        draw={(trophy) => <ProfileHistoryTrophy key={trophy.name} trophy={trophy} seasonNumber={seasonNumber} />}
      />
    </ProfileSectionBg>
  );
}

/** The team's competitions in past seasons. */
export function TabHistory({ load }: { load: Loaded<TeamHistory> }) {
  return (
    <LoadedView load={load}>
      {({ teamSeasons }) => (
        <FlatList
          data={teamSeasons}
          keyExtractor={({ seasonNumber }) => String(seasonNumber)}
          renderItem={({ item }) => <Season season={item} />}
          initialNumToRender={4}
          windowSize={7}
          directionalLockEnabled
          ListEmptyComponent={NothingFound}
        />
      )}
    </LoadedView>
  );
}
