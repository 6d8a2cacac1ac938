import { type ComponentType, lazy, type ReactNode, useState } from 'react';
import { Platform } from 'react-native';
import { bugsnag, wait } from '../core';

const RETRY_DELAY = 1000;

/** A browser without a connection cannot load a view now, but it will: what is on screen stays until then. */
const loadInTheEnd = async <Loaded,>(load: () => Promise<Loaded>): Promise<Loaded> => {
  for (let attempt = 1; ; attempt++) {
    try {
      return await load();
    } catch (error) {
      // A phone has all views: this one cannot be drawn.
      if (Platform.OS !== 'web') throw error;
      if (attempt === 1) bugsnag.notify(error);
      await wait(RETRY_DELAY);
    }
  }
};

interface LaterView<Props extends object> {
  (properties: Props): ReactNode;
  /** Loads the view ahead: it is then drawn as soon as it is shown. */
  fetch: () => Promise<unknown>;
}

/** A view that is loaded when it is first shown. */
export const later = <Props extends object>(load: () => Promise<ComponentType<Props>>): LaterView<Props> => {
  let loading: Promise<ComponentType<Props>> | undefined;
  let loaded: ComponentType<Props> | undefined;
  const fetch = () => (loading ??= loadInTheEnd(load).then((view) => (loaded = view)));
  const Loading = lazy(async () => ({ default: await fetch() }));

  function Later(properties: Props) {
    // For as long as it is shown: another one would begin anew.
    const [View] = useState(() => loaded ?? Loading);
    return <View {...properties} />;
  }
  return Object.assign(Later, { fetch });
};
