import { useEffect, useState } from 'react';
import { View } from 'react-native';
import {
  accountFailure,
  dispatch,
  gstyles,
  HomeNavigationScreens,
  requestAccount,
  updateScreen,
  useAppSelector,
} from '../core';
import { CommonScreenBackground, LoadFailure, type LoadFailureProps, LogOutButton } from '../frame';
import { FocusListeners, LoadingContainer } from '../ui';
import { setHomeScreenFailure } from './homeScreen.slice';
import { HomeScreenRequest } from './HomeScreenRequest';
import { HomeScreenScrollView } from './HomeScreenScrollView';
import { ModalsCheck } from './ModalsCheck';

const FAILURE_DELAY = 5000;

function Failure(props: LoadFailureProps) {
  // Without it there is no menu either.
  const isAccountKnown = useAppSelector(({ userAccount }) => userAccount.initialized);
  return (
    <View style={[gstyles.containerFull, gstyles.contentCentered]}>
      <LoadFailure {...props} />
      {!isAccountKnown && <LogOutButton color="grey" />}
    </View>
  );
}

/** Shown until the account has loaded; after a while with a failure and a retry. */
function AccountWait() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (isLong) return undefined;
    const timer = setTimeout(() => setIsLong(true), FAILURE_DELAY);
    return () => clearTimeout(timer);
  }, [isLong]);
  const retry = () => {
    setIsLong(false);
    requestAccount();
  };
  return isLong ? <Failure {...accountFailure()} onRetry={retry} /> : <LoadingContainer />;
}

function HomeContent() {
  const isLoading = useAppSelector(({ homeScreen }) => homeScreen.isLoading);
  const failure = useAppSelector(({ homeScreen }) => homeScreen.failure);
  // Without the account, everything would look locked for a moment.
  const isKnown = useAppSelector(({ userAccount }) => userAccount.initialized);
  if (isLoading && failure) {
    return <Failure {...failure} onRetry={() => dispatch(setHomeScreenFailure(null))} />;
  }
  if (!isKnown) return <AccountWait />;
  if (isLoading) return <LoadingContainer />;
  return (
    <>
      <HomeScreenScrollView />
      <ModalsCheck />
    </>
  );
}

/** The first screen of the game, from which the player reaches everything else. */
export function HomeScreen() {
  return (
    <FocusListeners onDidFocus={() => dispatch(updateScreen(HomeNavigationScreens.Home))}>
      <HomeScreenRequest />
      <CommonScreenBackground>
        <HomeContent />
      </CommonScreenBackground>
    </FocusListeners>
  );
}
