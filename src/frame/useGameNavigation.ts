import { use } from 'react';
import { CommonActions, NavigationContainerRefContext } from '@react-navigation/native';
import type { GameRoutes, GameScreen } from '../core';

type Params<Screen extends GameScreen> = GameRoutes[Screen] extends undefined ? [] : [params: GameRoutes[Screen]];

/** Navigates between the game screens, also from modals, which lie outside the navigator. */
export const useGameNavigation = () => {
  const container = use(NavigationContainerRefContext);
  return {
    navigate: <Screen extends GameScreen>(screen: Screen, ...[params]: Params<Screen>) =>
      container?.dispatch(CommonActions.navigate(screen, params)),
    goBack: () => {
      if (container?.canGoBack()) container.goBack();
    },
  };
};
