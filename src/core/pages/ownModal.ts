import { createContext } from 'react';

/** The `addedAt` of the surrounding modal, which identifies it in the queue; 0 on a screen. */
export const OwnModal = createContext(0);
