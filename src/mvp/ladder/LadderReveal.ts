import { createContext } from 'react';
import type { View } from 'react-native';

/** Moves the ladder down as far as it hides what has come up above a card. */
export const LadderReveal = createContext<(view: View | null) => unknown>(() => undefined);
