import { HomeWithCompetitions } from './competitions';
import type { GameScreen } from './core';
import { AdventCalendarScreen } from './events';
import { AcademyScreen } from './flip';
import type { ScreenKind } from './frame';
import { MatchScreen } from './match';
import { GiftsScreen, MatchPlayScreen, ShootingScreen } from './matchplay';
import { TrainingScreen } from './training';

/** The game screens and what they have around themselves. */
export const screens = {
  AdventCalendar: { view: AdventCalendarScreen, header: false, menu: false },
  Academy: { view: AcademyScreen },
  Gifts: { view: GiftsScreen, header: false, menu: false, toasts: false },
  Home: { view: HomeWithCompetitions },
  Match: { view: MatchScreen },
  MatchPlay: { view: MatchPlayScreen },
  Shooting: { view: ShootingScreen, header: false, menu: false, toasts: false },
  Training: { view: TrainingScreen },
} satisfies Record<GameScreen, ScreenKind>;
