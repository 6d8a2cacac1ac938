import type { Action } from '@reduxjs/toolkit';
import type { RootState, store } from '../store';

type Store = Pick<typeof store, 'getState' | 'dispatch' | 'subscribe'>;

let connected: Store | undefined;

/** Gives plain functions access to the store. They cannot import it, since the store imports every feature. */
export const connectStore = (store: Store) => {
  connected = store;
};

const getStore = () => {
  if (!connected) throw new Error('The store is read before the game has started.');
  return connected;
};

export const readState = (): RootState => getStore().getState();
export const dispatch = (action: Action) => getStore().dispatch(action);
/** Calls `listener` after every action, until the returned function is called. */
export const subscribe = (listener: () => void) => getStore().subscribe(listener);
