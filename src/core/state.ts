import type { Action } from '@reduxjs/toolkit';
import type { RootState, store } from '../store';

type Store = Pick<typeof store, 'getState' | 'dispatch' | 'subscribe'>;

let connected: Store | undefined;

/** Hands the store to plain functions, which must not import it: the store imports every feature. */
export const connectStore = (store: Store) => {
  connected = store;
};

const getStore = () => {
  if (!connected) throw new Error('The store is read before the game has started.');
  return connected;
};

export const readState = (): RootState => getStore().getState();
export const dispatch = (action: Action) => getStore().dispatch(action);
/** Calls back after every action; the function it returns ends that. */
export const subscribe = (listener: () => void) => getStore().subscribe(listener);
