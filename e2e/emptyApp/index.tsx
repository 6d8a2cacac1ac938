import 'react-native-gesture-handler';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import axios from 'axios';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Circle } from 'react-native-svg';
import { Provider } from 'react-redux';
import { io } from 'socket.io-client';

// Otherwise the bundler would leave them out.
Object.assign(globalThis, { axios, io });

const store = configureStore({ reducer: (state = {}) => state });
const Stack = createStackNavigator();

const Home = () => (
  <Animated.View>
    <Text>Home</Text>
    <Svg width={10} height={10}>
      <Circle r={4} cx={5} cy={5} />
    </Svg>
  </Animated.View>
);

/** Loads the libraries of the game, but not the game: `npm run bench start` compares the two. */
registerRootComponent(() => (
  <SafeAreaProvider>
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Main" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  </SafeAreaProvider>
));
