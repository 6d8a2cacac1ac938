import { createContext, use } from 'react';
import { type GameScreens, type ModalKinds, ModalSystem } from '../frame';

export interface Tables {
  modals: ModalKinds;
  screens: GameScreens;
}

/** Handed in where the game starts: the shell shows every modal without knowing it. */
export const ModalTable = createContext<ModalKinds>({});

/** Shows the queued modals on the screen that mounts it. */
export function ModalHost() {
  return <ModalSystem kinds={use(ModalTable)} />;
}
