import { createContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { BehaviorSubject } from 'rxjs';

export interface AppModalEntry {
  visible: boolean;
  children?: ReactNode;
  /** A press on the backdrop, or Back. */
  onDismiss?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Whose entry this is: a random number of the modal's own. */
  _modalKey: number;
}

/** The one modal that the nearest provider shows. An entry written here takes the place of the one shown. */
export const AppModalContext = createContext<BehaviorSubject<AppModalEntry | null> | null>(null);
