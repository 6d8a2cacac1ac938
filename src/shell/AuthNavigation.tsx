import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { AuthNavigationScreens, useAppSelector } from '../core';
import { type GameScreens, type ModalKinds, ModalTable, ScreenTable } from '../frame';
import { chooseGate, type Gate } from './chooseGate';
import { BannedScreen } from './gates/BannedScreen';
import { ForceUpdateScreen } from './gates/ForceUpdateScreen';
import { MaintenanceScreen } from './gates/MaintenanceScreen';
import { SplashScreen } from './gates/SplashScreen';
import { Main } from './Main';
import { screenStyle } from './screenStyle';
import { EditPlayerScreen } from './setUp/EditPlayerScreen';
import { JoinTeamScreen } from './teamChoice/JoinTeamScreen';
import { AuthScreen } from './signIn/AuthScreen';

const { Maintenance, Banned, ForceUpdate, Join, Main: Game, EditPlayer } = AuthNavigationScreens;

const gates: Record<Exclude<Gate, 'splash'>, { name: string; view: ComponentType }> = {
  maintenance: { name: Maintenance, view: MaintenanceScreen },
  ban: { name: Banned, view: BannedScreen },
  update: { name: ForceUpdate, view: ForceUpdateScreen },
  signIn: { name: Join, view: AuthScreen },
  game: { name: Game, view: Main },
  teamChoice: { name: Join, view: JoinTeamScreen },
  setUp: { name: EditPlayer, view: EditPlayerScreen },
};

const Stack = createStackNavigator();

interface Tables {
  modals: ModalKinds;
  screens: GameScreens;
}

/** Shows one root screen at a time. */
export function AuthNavigation({ modals, screens }: Tables) {
  const gate = useAppSelector(chooseGate);
  if (gate === 'splash') return <SplashScreen />;
  const { name, view } = gates[gate];
  return (
    <ModalTable value={modals}>
      <ScreenTable value={screens}>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: screenStyle }}>
            <Stack.Screen name={name} component={view} />
          </Stack.Navigator>
        </NavigationContainer>
      </ScreenTable>
    </ModalTable>
  );
}
