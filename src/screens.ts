import { HomeWithCompetitions } from './competitions';
import type { GameScreen } from './core';
import { later, type ScreenKind } from './frame';

/** The game screens and what they have around themselves. */
export const screens = {
  AdventCalendar: {
    view: later(async () => (await import('./events/advent/AdventCalendarScreen')).AdventCalendarScreen),
    header: false,
    menu: false,
  },
  Academy: { view: later(async () => (await import('./flip/academy/AcademyScreen')).AcademyScreen) },
  Gifts: {
    view: later(async () => (await import('./outcomes/gifts/GiftsScreen')).GiftsScreen),
    header: false,
    menu: false,
    toasts: false,
  },
  Home: { view: HomeWithCompetitions },
  Match: { view: later(async () => (await import('./match/MatchScreen')).MatchScreen) },
  MatchPlay: { view: later(async () => (await import('./matchplay/MatchPlayScreen')).MatchPlayScreen) },
  Shooting: {
    view: later(async () => (await import('./outcomes/shot/ShootingScreen')).ShootingScreen),
    header: false,
    menu: false,
    toasts: false,
  },
  Training: { view: later(async () => (await import('./training/TrainingScreen')).TrainingScreen) },
} satisfies Record<GameScreen, ScreenKind>;
