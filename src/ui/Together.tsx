import type { PropsWithChildren } from 'react';

/** On phones pictures are packaged and need no waiting. */
export const Together = ({ children }: PropsWithChildren) => children;
