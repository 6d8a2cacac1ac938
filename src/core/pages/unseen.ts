import { createContext } from 'react';

/** The surrounding modal is open, but lies below another one: it stays as the player has left it, and loads nothing. */
export const Unseen = createContext(false);
