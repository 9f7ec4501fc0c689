import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export interface BottomSheetScope {
  /** The height in view now; 0 when closed. */
  pos: SharedValue<number>;
  /** The heights at which the sheet can stop, ascending. The first is 0: closed. */
  snapPoints: SharedValue<readonly number[]>;
  /** Moves the sheet to one of the snap points, then calls `whenThere`. */
  snapTo: (index: number, whenThere?: () => void) => void;
}

/** Null outside a sheet. */
export const BottomSheetContext = createContext<BottomSheetScope | null>(null);
