import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { gstyles, HomeNavigationScreens, requestAccount, updateScreen, useAppDispatch, useAppSelector } from '../core';
import { CommonScreenBackground, LoadFailure } from '../frame';
import { FocusListeners, LoadingContainer } from '../ui';
import { toggleHomeScreenHasFailed } from './homeScreen.slice';
import { HomeScreenRequest } from './HomeScreenRequest';
import { HomeScreenScrollView } from './HomeScreenScrollView';
import { ModalsCheck } from './ModalsCheck';

const PATIENCE = 5000;

function Failure({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={[gstyles.containerFull, gstyles.contentCentered]}>
      <LoadFailure onRetry={onRetry} />
    </View>
  );
}

/** The account is asked for until it comes, which the player is not left to wait for without a word. */
function AccountWait() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (isLong) return undefined;
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLong]);
  const retry = () => {
    setIsLong(false);
    requestAccount();
  };
  return isLong ? <Failure onRetry={retry} /> : <LoadingContainer />;
}

function HomeContent() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ homeScreen }) => homeScreen.isLoading);
  const hasFailed = useAppSelector(({ homeScreen }) => homeScreen.hasFailed);
  // Without his account, everything would look locked to the player for a moment.
  const isKnown = useAppSelector(({ userAccount }) => userAccount.initialized);
  if (isLoading && hasFailed) {
    return <Failure onRetry={() => dispatch(toggleHomeScreenHasFailed(false))} />;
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
  const dispatch = useAppDispatch();
  return (
    <FocusListeners onDidFocus={() => dispatch(updateScreen(HomeNavigationScreens.Home))}>
      <HomeScreenRequest />
      <CommonScreenBackground>
        <HomeContent />
      </CommonScreenBackground>
    </FocusListeners>
  );
}
