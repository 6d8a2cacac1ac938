import { createContext } from 'react';

/** The surrounding modal is open, but lies below another one: it stays as the player has left it, and neither loads nor moves. */
export const Unseen = createContext(false);
