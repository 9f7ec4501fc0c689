import { createContext } from 'react';
import type { ComposedGesture } from 'react-native-gesture-handler';

interface ShowCaseSwipe {
  /** Creates the gesture that moves the row of shows. Each area that detects it needs a gesture of its own. */
  makeGesture(enabled: boolean): ComposedGesture;
  /** Goes to the next show, or to the one before. */
  step(by: 1 | -1): void;
}

export const ShowCaseSwipeContext = createContext<ShowCaseSwipe | undefined>(undefined);
