import { ScrollView } from 'react-native';
import { ACTIVE_COMPETITION_TYPES, createStyles, useAppDispatch, useAppSelector, useLoad } from '../../core';
import { LoadFailure, ProfileTrophy } from '../../frame';
import { LoadingContainer } from '../../ui';
import { getCareer } from '../api';
import { ProfileRowBackground, ProfileSectionBg, SectionTitle } from '../cards';
import {
  setPlayerProfileTopPerformances,
  setPlayerProfileTrophies,
  updatePlayerProfileDataLoaded,
} from '../playerProfile.slice';
import { MvpTrophy } from './MvpTrophy';
import { PlayerTopPerformances } from './PlayerTopPerformances';

function PlayerTrophies() {
  const styles = useStyles();
  const trophies = useAppSelector(({ playerProfile }) => playerProfile.trophies);
  return (
    <ProfileRowBackground hasBottomRadius propStyles={styles.trophies}>
      {trophies
        .filter(({ type }) => ACTIVE_COMPETITION_TYPES.includes(type))
        .map((trophy) => (
          <ProfileTrophy key={trophy.name} trophy={trophy} />
        ))}
      <MvpTrophy />
    </ProfileRowBackground>
  );
}

export interface TabCareerProps {
  userId: number;
  activeTab: string;
}

/** What a player has achieved over all seasons; asked for once while his profile is open. */
export function TabCareer({ userId, activeTab }: TabCareerProps) {
  const dispatch = useAppDispatch();
  const dataLoaded = useAppSelector(({ playerProfile }) => playerProfile.dataLoaded);
  const isLoaded = dataLoaded.includes(activeTab);
  const { failure, loadAgain } = useLoad(isLoaded ? 0 : userId, {
    request: () => getCareer(userId),
    onAnswer: ({ trophies, topPerformances }) => {
      dispatch(setPlayerProfileTrophies(trophies));
      dispatch(setPlayerProfileTopPerformances(topPerformances));
      dispatch(updatePlayerProfileDataLoaded([...dataLoaded, activeTab]));
    },
  });

  if (failure) return <LoadFailure {...failure} onRetry={loadAgain} />;
  if (!isLoaded) return <LoadingContainer />;
  return (
    <ScrollView directionalLockEnabled>
      <ProfileSectionBg>
        <SectionTitle>TROPHIES</SectionTitle>
        <PlayerTrophies />
      </ProfileSectionBg>
      <ProfileSectionBg>
        <SectionTitle>CAREER</SectionTitle>
        <PlayerTopPerformances />
      </ProfileSectionBg>
    </ScrollView>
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
