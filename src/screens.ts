import { AcademyScreen } from './flip';
import { HomeScreen } from './home';
import { ShootingScreen } from './matchplay';
import type { GameScreens } from './shell';

/** The game screens by name. One that is missing here is a plain place with a way back. */
export const screens: GameScreens = { Academy: AcademyScreen, Home: HomeScreen, Shooting: ShootingScreen };
