import { createContext } from 'react';
import type { View } from 'react-native';

/** Scrolls the ladder until a tooltip above a card is fully visible. */
export const LadderReveal = createContext<(view: View | null) => unknown>(() => undefined);
