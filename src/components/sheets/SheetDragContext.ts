import { createContext } from 'react';
import type { PanGesture } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';

interface SheetDrag {
  /** False on wide layouts: the content then fills a card or side panel, and can't be dragged. */
  isSheet: boolean;
  drag: PanGesture;
  /** How far the list under the finger is scrolled; null while the finger is on no list. */
  listOffset: SharedValue<number | null>;
  /** Whether a drag on a list has pulled the sheet down. */
  isPulled: SharedValue<boolean>;
  isOpen: boolean;
  /** How often the sheet has closed. A new number makes `OnBottomSheetDismiss` call back. */
  closings: number;
  /** Closes the sheet at the user's request; missing while the user may not close it. */
  dismiss?: () => void;
  preventDismiss: () => () => void;
  /** How much of the sheet's lower end is out of view where it rests. */
  hiddenHeight: number;
}

/** Shared by the components of one sheet. */
export const SheetDragContext = createContext<SheetDrag | null>(null);
