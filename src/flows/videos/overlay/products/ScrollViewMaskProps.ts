import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Orientation } from './useScrollableMask';

export interface ScrollViewMaskProps {
  leadingMask?: boolean;
  trailingMask?: boolean;
  orientation: Orientation;
  /** Length of the fade at each end, as a share of the whole length. */
  location: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
