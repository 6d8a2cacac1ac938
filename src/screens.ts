import { AcademyScreen } from './flip';
import { HomeScreen } from './home';
import { MatchScreen } from './match';
import { GiftsScreen, MatchPlayScreen, ShootingScreen } from './matchplay';
import type { GameScreens } from './shell';
import { TrainingScreen } from './training';

/** The game screens by name. One that is missing here is a plain place with a way back. */
export const screens: GameScreens = {
  Academy: AcademyScreen,
  Gifts: GiftsScreen,
  Home: HomeScreen,
  Match: MatchScreen,
  MatchPlay: MatchPlayScreen,
  Shooting: ShootingScreen,
  Training: TrainingScreen,
};
