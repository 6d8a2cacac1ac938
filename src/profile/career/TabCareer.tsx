import { ScrollView } from 'react-native';
import { ACTIVE_COMPETITION_TYPES, createStyles, type Loaded } from '../../core';
import { LoadedView, ProfileTrophy } from '../../frame';
import { ProfileRowBackground, ProfileSectionBg, SectionTitle } from '../cards';
import type { Career } from '../playerProfile.slice';
import { MvpTrophy } from './MvpTrophy';
import { PlayerTopPerformances } from './PlayerTopPerformances';

function PlayerTrophies({ trophies }: Pick<Career, 'trophies'>) {
  const styles = useStyles();
  return (
    <ProfileRowBackground hasBottomRadius propStyles={styles.trophies}>
      {trophies
        .filter(({ type }) => ACTIVE_COMPETITION_TYPES.includes(type))
        .map((trophy) => (
          <ProfileTrophy key={trophy.name} trophy={trophy} />
        ))}
      <MvpTrophy trophies={trophies} />
    </ProfileRowBackground>
  );
}

/** What a player has achieved over all seasons. */
export function TabCareer({ load }: { load: Loaded<Career> }) {
  return (
    <LoadedView load={load}>
      {({ trophies, topPerformances }) => (
        <ScrollView directionalLockEnabled>
          <ProfileSectionBg>
            <SectionTitle>TROPHIES</SectionTitle>
            <PlayerTrophies trophies={trophies} />
          </ProfileSectionBg>
          <ProfileSectionBg>
            <SectionTitle>CAREER</SectionTitle>
            <PlayerTopPerformances topPerformances={topPerformances} />
          </ProfileSectionBg>
        </ScrollView>
      )}
    </LoadedView>
  );
}

const useStyles = createStyles(() => ({
  trophies: {
    width: '94%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
}));
