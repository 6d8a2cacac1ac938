import { useSyncExternalStore } from 'react';
import { getAppState, onAppStateChange } from './appState';

const isInForeground = () => getAppState() !== 'background';

export const useIsInForeground = () => useSyncExternalStore(onAppStateChange, isInForeground, isInForeground);
