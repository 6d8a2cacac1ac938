import { type ReactNode, use, useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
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
import { Covered, FocusListeners, LoadingContainer } from '../ui';
import { setHomeScreenFailure } from './homeScreen.slice';
import { HomeScreenRequest } from './HomeScreenRequest';
import { HomeScreenScrollView } from './HomeScreenScrollView';
import { ModalsCheck } from './ModalsCheck';

/** In seconds. */
const FAILURE_DELAY = 5;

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

/** Shown until the account has loaded. A failure that does not mend itself within this time is told, with a way to retry. */
function AccountWait() {
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (hasFailed) return undefined;
    let seconds = 0;
    const timer = setInterval(() => {
      if (++seconds >= FAILURE_DELAY) setHasFailed(!!accountFailure());
    }, 1000);
    return () => clearInterval(timer);
  }, [hasFailed]);
  const retry = () => {
    setHasFailed(false);
    requestAccount();
  };
  return hasFailed ? <Failure {...accountFailure()} onRetry={retry} /> : <LoadingContainer />;
}

const RETIRING = { flex: 1, transitionProperty: 'opacity', transitionDuration: 200 } as const;

/** Behind a dialog the cards fade, so that none of them looks out beside it. */
const Retiring = ({ children }: { children: ReactNode }) => (
  <Animated.View style={[RETIRING, { opacity: use(Covered) ? 0.25 : 1 }]}>{children}</Animated.View>
);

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
      <Retiring>
        <HomeScreenScrollView />
      </Retiring>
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
