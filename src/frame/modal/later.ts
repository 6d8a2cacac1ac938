import { type ComponentType, lazy, type ReactNode } from 'react';
import { Platform } from 'react-native';
import { bugsnag, wait } from '../../core';

const RETRY_DELAY = 1000;

/** A browser without a connection cannot load a view now, but it will: what is on screen stays until then. */
const loadInTheEnd = async <Loaded>(load: () => Promise<Loaded>): Promise<Loaded> => {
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

/** A view that is loaded when it is first shown. */
export const later = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ((properties: Props) => ReactNode) => lazy(async () => ({ default: await loadInTheEnd(load) }));
