import { type ComponentType, createContext, use } from 'react';
import { type GameScreen, useAppSelector } from '../core';

export interface ScreenKind {
  view: ComponentType & { fetch?: () => Promise<unknown> };
  /** All are shown by default. */
  header?: false;
  menu?: false;
  toasts?: false;
}

export type GameScreens = Partial<Record<GameScreen, ScreenKind>>;

/** Provided by the app, since the screens belong to features. */
export const ScreenTable = createContext<GameScreens>({});

/** What the current game screen shows around itself. */
export const useScreenFrame = () => {
  const screens: Partial<Record<string, ScreenKind>> = use(ScreenTable);
  const {
    header = true,
    menu = true,
    toasts = true,
  } = screens[useAppSelector(({ navigation }) => navigation.screen)] ?? {};
  return { header, menu, toasts };
};
