import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export interface BottomSheetScope {
  /** The height in view now; 0 when closed. */
  pos: SharedValue<number>;
  /** The heights to rest at, ascending. The first is 0. */
  snapPoints: SharedValue<readonly number[]>;
  /** Moves the sheet to one of them, and says when it is there. */
  snapTo: (index: number, whenThere?: () => void) => void;
}

/** Present exactly inside a sheet. */
export const BottomSheetContext = createContext<BottomSheetScope | null>(null);
