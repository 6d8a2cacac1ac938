import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { AuthNavigationScreens, useAppSelector } from '../core';
import type { RootState } from '../store';
import { GameTables, type Tables } from './GameTables';
import { BannedScreen } from './gates/BannedScreen';
import { ForceUpdateScreen } from './gates/ForceUpdateScreen';
import { MaintenanceScreen } from './gates/MaintenanceScreen';
import { SplashScreen } from './gates/SplashScreen';
import { Main } from './Main';
import { EditPlayerScreen } from './setUp/EditPlayerScreen';
import { JoinTeamScreen } from './teamChoice/JoinTeamScreen';
import { AuthScreen } from './signIn/AuthScreen';

interface Gate {
  name: keyof typeof AuthNavigationScreens;
  view: ComponentType;
}

const { Maintenance, Banned, ForceUpdate, Join, Main: Game, EditPlayer } = AuthNavigationScreens;

const gates = {
  maintenance: { name: Maintenance, view: MaintenanceScreen },
  banned: { name: Banned, view: BannedScreen },
  update: { name: ForceUpdate, view: ForceUpdateScreen },
  signIn: { name: Join, view: AuthScreen },
  game: { name: Game, view: Main },
  team: { name: Join, view: JoinTeamScreen },
  player: { name: EditPlayer, view: EditPlayerScreen },
} satisfies Record<string, Gate>;

/** The first gate on the way that is closed to the player; null while it is not known who he is. */
const chooseGate = ({ navigation, userProfile }: RootState): Gate | null => {
  if (navigation.appLoading) return null;
  if (navigation.isMaintenance) return gates.maintenance;
  if (navigation.isBanned) return gates.banned;
  if (navigation.forceUpdate) return gates.update;
  if (!navigation.isLoggedIn) return gates.signIn;
  if (userProfile.userTeamId > 0) return gates.game;
  return userProfile.userName ? gates.team : gates.player;
};

const Stack = createStackNavigator();

/** The tables name every modal and every game screen. */
export function AuthNavigation({ modals, screens }: Tables) {
  const gate = useAppSelector(chooseGate);
  if (!gate) return <SplashScreen />;
  return (
    <GameTables value={{ modals, screens }}>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={gate.name} component={gate.view} />
        </Stack.Navigator>
      </NavigationContainer>
    </GameTables>
  );
}
