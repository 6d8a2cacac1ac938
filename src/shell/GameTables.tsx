import { createContext, use, type ComponentType } from 'react';
import type { GameScreen } from '../core';
import { ModalSystem, type ModalKinds } from '../frame';

export type GameScreens = Partial<Record<GameScreen, ComponentType>>;

export interface Tables {
  modals: ModalKinds;
  screens: GameScreens;
}

/** What the shell shows without knowing it: it is handed in where the game starts. */
export const GameTables = createContext<Tables>({ modals: {}, screens: {} });

/** Shows the queued modals on the screen that mounts it. */
export function ModalHost() {
  return <ModalSystem kinds={use(GameTables).modals} />;
}
