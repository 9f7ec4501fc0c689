import { createContext } from 'react';
import type { ComposedGesture } from 'react-native-gesture-handler';

/** Makes the gesture that moves the row of shows. Every area that takes it needs one of its own. */
export const ShowCaseSwipeContext = createContext<((enabled: boolean) => ComposedGesture) | undefined>(
  undefined,
);
