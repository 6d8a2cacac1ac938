import { HomeWithCompetitions } from './competitions';
import { AdventCalendarScreen } from './events';
import { AcademyScreen } from './flip';
import type { GameScreens } from './frame';
import { MatchScreen } from './match';
import { GiftsScreen, MatchPlayScreen, ShootingScreen } from './matchplay';
import { TrainingScreen } from './training';

/** The game screens and what they have around themselves. One that is missing here is a plain place with a way back. */
export const screens: GameScreens = {
  AdventCalendar: { view: AdventCalendarScreen, header: false, menu: false },
  Academy: { view: AcademyScreen },
  Gifts: { view: GiftsScreen, header: false, menu: false, toasts: false },
  Home: { view: HomeWithCompetitions },
  Match: { view: MatchScreen },
  MatchPlay: { view: MatchPlayScreen },
  Shooting: { view: ShootingScreen, header: false, menu: false, toasts: false },
  Training: { view: TrainingScreen },
};
