import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type AppLife, getAppState, onAppStateChange } from '../platform/appState';
import { platform } from '../platform/device';
import { getItem, setItem } from '../platform/storage';

const LAST_ACTIVITY = 'lastActivity';
const INACTIVE_SECONDS = 3600;

interface AppStateHandlerProps {
  onAppResume?: () => void;
  onAppBlured?: () => void;
  /** On iPhones also while a system sheet covers the game. */
  onAppInactive?: () => void;
  /** The game starts or returns after more than an hour. */
  onInactiveTimeout?: () => void;
  /** Set for the one instance that stores when the game was left. */
  mainAppHandler?: boolean;
  children?: ReactNode;
}

const secondsAway = async () => {
  const left = Number(await getItem(LAST_ACTIVITY).catch(() => null));
  return left > 0 ? Math.floor((Date.now() - left) / 1000) : 0;
};

/** Calls back when the player leaves the game or returns to it. */
export function AppStateHandler({
  onAppResume,
  onAppBlured,
  onAppInactive,
  onInactiveTimeout,
  mainAppHandler = false,
  children,
}: AppStateHandlerProps) {
  const last = useRef<AppLife>(null);

  const checkInactivity = useEffectEvent(async () => {
    if (onInactiveTimeout && (await secondsAway()) > INACTIVE_SECONDS) onInactiveTimeout();
  });

  const leave = useEffectEvent(() => {
    if (mainAppHandler) setItem(LAST_ACTIVITY, String(Date.now())).catch(() => undefined);
    onAppBlured?.();
    if (platform === 'android') onAppInactive?.();
  });

  const follow = useEffectEvent((next: AppLife) => {
    const former = last.current;
    last.current = next;
    if (next === 'active' && former === 'background') {
      onAppResume?.();
      void checkInactivity();
    }
    if (next === 'background' && former !== 'background') leave();
    if (next === 'inactive') onAppInactive?.();
  });

  useEffect(() => {
    last.current = getAppState();
    void checkInactivity();
    return onAppStateChange(follow);
  }, []);

  return children;
}
