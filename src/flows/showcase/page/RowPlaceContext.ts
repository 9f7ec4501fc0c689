import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** The index of the show in view, with a fraction while the row moves. */
export const RowPlaceContext = createContext<SharedValue<number> | undefined>(undefined);
