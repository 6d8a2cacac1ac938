import { use } from 'react';
import { BehindWindow } from './covered';

/** Lets an animation run without an end, but rest behind a window: there it would only cost power. */
export const useEndless = <Motion extends object>(motion: Motion) =>
  ({
    ...motion,
    // eslint-disable-next-line no-restricted-syntax -- all others take it from here
    animationIterationCount: 'infinite',
    animationPlayState: use(BehindWindow) ? 'paused' : 'running',
  }) as const;
