import { createContext } from 'react';
import type { ViewProps } from 'react-native';

/** Whether something lies in front of the views around. */
export const Covered = createContext(false);

export interface CoverableProps extends ViewProps {
  isCovered: boolean;
  /** The player goes on in here as soon as it can be reached. */
  takesFocus?: boolean;
}
