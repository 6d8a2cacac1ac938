import { FlatList } from 'react-native';
import { ACTIVE_COMPETITION_TYPES, createStyles, type Loaded } from '../../core';
import { LoadedView, NothingFound, ProfileHistoryTrophy } from '../../frame';
import { ProfileRowBackground, ProfileSectionBg, SectionTitle } from '../../profile';
import type { GetRoutes } from '../../protocol';

type TeamHistory = GetRoutes['teams/:id/history'];

function Season({ season: { seasonNumber, trophies } }: { season: TeamHistory['teamSeasons'][number] }) {
  const styles = useStyles();
  return (
    <ProfileSectionBg>
      <SectionTitle values={{ number: seasonNumber }}>SEASON #number#</SectionTitle>
      <ProfileRowBackground hasBottomRadius propStyles={styles.trophies}>
        {trophies
          .filter(({ type }) => ACTIVE_COMPETITION_TYPES.includes(type))
          .map((trophy) => (
            <ProfileHistoryTrophy key={trophy.name} trophy={trophy} seasonNumber={seasonNumber} />
          ))}
      </ProfileRowBackground>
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

const useStyles = createStyles(() => ({
  trophies: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
}));
