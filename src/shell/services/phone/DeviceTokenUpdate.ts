import { useEffect, useState } from 'react';
import { isHandledGlobally, useReload } from '../../../core';
import { getPushToken, onPushTokenRefresh, requestPushPermission } from '../../../platform/push';
import { getItem, setItem } from '../../../platform/storage';
import { registerDeviceToken } from '../../api';

const RETRY_DELAY = 10_000;
/** Storage key of the push token that the server has for this player. Logging out sends it and removes it. */
const REGISTERED = 'deviceToken';

const ignore = () => undefined;

const register = async (token: string) => {
  try {
    return (await registerDeviceToken(token)).success ? 'registered' : 'retry';
  } catch (error) {
    return isHandledGlobally(error) ? 'given up' : 'retry';
  }
};

/** Sends the player's push token to the server, repeatedly until it succeeds. `onFailure`: the phone had no token to give. */
const keepRegistered = (onFailure: () => void) => {
  let latest: string | null = null;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  let unsubscribe: (() => void) | undefined;

  const send = async (token: string) => {
    clearTimeout(timer);
    latest = token;
    const outcome = await register(token);
    if (isOver || latest !== token) return;
    if (outcome === 'registered') await setItem(REGISTERED, token).catch(ignore);
    if (outcome === 'retry') timer = setTimeout(() => void send(token), RETRY_DELAY);
  };

  const start = async () => {
    if (!(await requestPushPermission()) || isOver) return;
    // Only after the permission: phones also create tokens for players who want no messages.
    unsubscribe = onPushTokenRefresh((token) => {
      if (token !== latest) void send(token);
    });
    const token = await getPushToken();
    if (isOver || !token || latest) return;
    latest = token;
    if (token !== (await getItem(REGISTERED))) await send(token);
  };

  start().catch(() => isOver || onFailure());
  return () => {
    isOver = true;
    clearTimeout(timer);
    unsubscribe?.();
  };
};

export function DeviceTokenUpdate() {
  const [failures, setFailures] = useState(0);
  const [retries, setRetries] = useState(0);
  // Phones get their token from the network: once it is back, they are asked again.
  useEffect(() => keepRegistered(() => setFailures(retries + 1)), [retries]);
  useReload(() => setRetries(failures));
  return null;
}
