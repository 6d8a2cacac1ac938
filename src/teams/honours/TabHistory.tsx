import { FlatList } from 'react-native';
import {
  ACTIVE_COMPETITION_TYPES,
  createStyles,
  dispatch,
  setTeamProfileTeamSeasons,
  type TeamSeason,
  useAppSelector,
} from '../../core';
import { ProfileHistoryTrophy, ProfileRowBackground, ProfileSectionBg, SectionTitle } from '../../profile';
import { getTeamHistory } from '../api';
import { LoadedSection } from './LoadedSection';

function Season({ season: { seasonNumber, trophies } }: { season: TeamSeason }) {
  const styles = useStyles();
  return (
    <ProfileSectionBg>
      <SectionTitle values={{ number: seasonNumber }}>SEASON #number#</SectionTitle>
      <ProfileRowBackground hasBottomRadius propStyles={styles.trophies}>
        {trophies
          .filter(({ type }) => ACTIVE_COMPETITION_TYPES.includes(type))
          .map((trophy) => (
            <ProfileHistoryTrophy key={trophy.name} trophy={trophy} />
          ))}
      </ProfileRowBackground>
    </ProfileSectionBg>
  );
}

/** What the team played for in its past seasons. */
export function TabHistory() {
  const seasons = useAppSelector(({ teamProfile }) => teamProfile.teamSeasons);
  return (
    <LoadedSection
      name="HISTORY"
      request={getTeamHistory}
      store={({ teamSeasons }) => dispatch(setTeamProfileTeamSeasons(teamSeasons))}
    >
      <FlatList
        data={seasons}
        keyExtractor={({ seasonNumber }) => String(seasonNumber)}
        renderItem={({ item }) => <Season season={item} />}
        initialNumToRender={4}
        windowSize={7}
        directionalLockEnabled
      />
    </LoadedSection>
  );
}

const useStyles = createStyles(() => ({
  trophies: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
}));
