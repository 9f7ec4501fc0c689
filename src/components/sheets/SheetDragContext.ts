import { createContext } from 'react';
import type { PanGesture } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';

interface SheetDrag {
  /** False while another frame holds the page: the sheet then only fills that one. */
  isSheet: boolean;
  drag: PanGesture;
  /** How far the list under the finger is scrolled; null while the finger is on no list. */
  listOffset: SharedValue<number | null>;
  /** Whether the finger has pulled the sheet away from where it rests. */
  isPulled: SharedValue<boolean>;
  isOpen: boolean;
  /** How often the sheet has closed. */
  closings: number;
  /** Closes the sheet for the user; missing while they may not. */
  dismiss?: () => void;
  preventDismiss: () => () => void;
  /** How much of the sheet's lower end is out of view where it rests. */
  hiddenHeight: number;
}

/** What the parts of one sheet share among themselves. */
export const SheetDragContext = createContext<SheetDrag | null>(null);
