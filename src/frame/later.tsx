import { type ComponentType, lazy, type ReactNode, useState } from 'react';
import { Platform } from 'react-native';
import { bugsnag, wait } from '../core';

const RETRY_DELAY = 1000;

/** In a browser without a connection, loading a view fails at first: this retries until it succeeds. */
const loadWithRetry = async <Loaded,>(load: () => Promise<Loaded>): Promise<Loaded> => {
  for (let attempt = 1; ; attempt++) {
    try {
      return await load();
    } catch (error) {
      // A phone has all views installed, so a retry would not help.
      if (Platform.OS !== 'web') throw error;
      if (attempt === 1) bugsnag.notify(error);
      await wait(RETRY_DELAY);
    }
  }
};

interface LaterView<Props extends object> {
  (properties: Props): ReactNode;
  /** Loads the view before it is shown, so that it can be drawn at once. */
  fetch: () => Promise<unknown>;
}

/** A view that is loaded when it is first shown. */
export const later = <Props extends object>(load: () => Promise<ComponentType<Props>>): LaterView<Props> => {
  let loading: Promise<ComponentType<Props>> | undefined;
  let loaded: ComponentType<Props> | undefined;
  const fetch = () => (loading ??= loadWithRetry(load).then((view) => (loaded = view)));
  const Loading = lazy(async () => ({ default: await fetch() }));

  function Later(properties: Props) {
    // Fixed while mounted: another component type would reset the view's state.
    const [View] = useState(() => loaded ?? Loading);
    return <View {...properties} />;
  }
  return Object.assign(Later, { fetch });
};
