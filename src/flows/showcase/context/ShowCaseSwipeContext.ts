import { createContext } from 'react';
import type { ComposedGesture } from 'react-native-gesture-handler';

interface ShowCaseSwipe {
  /** The gesture that moves the row of shows. Every area that takes it needs one of its own. */
  makeGesture(enabled: boolean): ComposedGesture;
  /** Goes to the next show, or to the one before. */
  step(by: 1 | -1): void;
}

export const ShowCaseSwipeContext = createContext<ShowCaseSwipe | undefined>(undefined);
