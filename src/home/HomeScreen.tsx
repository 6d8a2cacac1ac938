import { View } from 'react-native';
import { gstyles, HomeNavigationScreens, updateScreen, useAppDispatch, useAppSelector } from '../core';
import { CommonScreenBackground, LoadFailure } from '../frame';
import { FocusListeners, LoadingContainer } from '../ui';
import { toggleHomeScreenHasFailed } from './homeScreen.slice';
import { HomeScreenRequest } from './HomeScreenRequest';
import { HomeScreenScrollView } from './HomeScreenScrollView';
import { ModalsCheck } from './ModalsCheck';

function HomeContent() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ homeScreen }) => homeScreen.isLoading);
  const hasFailed = useAppSelector(({ homeScreen }) => homeScreen.hasFailed);
  // Without his account, everything would look locked to the player for a moment.
  const isKnown = useAppSelector(({ userAccount }) => userAccount.initialized);
  if (isLoading && hasFailed) {
    return (
      <View style={[gstyles.containerFull, gstyles.contentCentered]}>
        <LoadFailure onRetry={() => dispatch(toggleHomeScreenHasFailed(false))} />
      </View>
    );
  }
  if (isLoading || !isKnown) return <LoadingContainer />;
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
