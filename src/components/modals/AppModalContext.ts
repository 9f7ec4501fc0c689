import { createContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { BehaviorSubject } from 'rxjs';

export interface AppModalEntry {
  visible: boolean;
  children?: ReactNode;
  /** Called when the user presses the backdrop, Back or Escape. */
  onDismiss?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Identifies the modal that this entry belongs to: a random number. */
  _modalKey: number;
}

/** The modal that the nearest provider shows. An entry that is written here replaces it. */
export const AppModalContext = createContext<BehaviorSubject<AppModalEntry | null> | null>(null);
