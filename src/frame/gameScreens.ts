import { type ComponentType, createContext, use } from 'react';
import { type GameScreen, useAppSelector } from '../core';

export interface ScreenKind {
  view: ComponentType & { fetch?: () => Promise<unknown> };
  /** What a screen has around itself unless it says otherwise. */
  header?: false;
  menu?: false;
  toasts?: false;
}

export type GameScreens = Partial<Record<GameScreen, ScreenKind>>;

/** Handed in where the game starts. */
export const ScreenTable = createContext<GameScreens>({});

/** What the game screen on which the player is has around itself. */
export const useScreenFrame = () => {
  const screens: Partial<Record<string, ScreenKind>> = use(ScreenTable);
  const {
    header = true,
    menu = true,
    toasts = true,
  } = screens[useAppSelector(({ navigation }) => navigation.screen)] ?? {};
  return { header, menu, toasts };
};
