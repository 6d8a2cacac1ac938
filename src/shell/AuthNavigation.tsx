import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { useAppSelector, type RootScreen } from '../core';
import type { RootState } from '../store';
import { AuthScreen } from './signIn/AuthScreen';
import { Main } from './Main';
import { SplashScreen } from './gates/SplashScreen';

interface Gate {
  name: RootScreen;
  view: ComponentType;
}

/** The first gate that is closed holds the player; who passes all of them is in the game. */
const chooseGate = ({ navigation, userProfile }: RootState): Gate | null => {
  if (navigation.appLoading) return null;
  if (!navigation.isLoggedIn) return gates.signIn;
  return gates.game;
};

const gates = {
  signIn: { name: 'Join', view: AuthScreen },
  game: { name: 'Main', view: Main },
} satisfies Record<string, Gate>;

const Stack = createStackNavigator();

export function AuthNavigation() {
  const gate = useAppSelector(chooseGate);
  if (!gate) return <SplashScreen />;
  return (
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={gate.name} component={gate.view} navigationKey={gate.name} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
