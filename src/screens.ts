import { HomeScreen } from './home';
import type { GameScreens } from './shell';

/** The game screens by name. One that is missing here is a plain place with a way back. */
export const screens: GameScreens = { Home: HomeScreen };
