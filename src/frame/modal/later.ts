import { type ComponentType, lazy, type ReactNode } from 'react';

const RETRY_DELAY = 1000;

/** A browser without a connection cannot load a view now, but it will: what is on screen stays until then. */
const loadInTheEnd = async <Loaded>(load: () => Promise<Loaded>): Promise<Loaded> => {
  for (;;) {
    try {
      return await load();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    }
  }
};

/** A view that is loaded when it is first shown. */
export const later = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ((properties: Props) => ReactNode) => lazy(async () => ({ default: await loadInTheEnd(load) }));
