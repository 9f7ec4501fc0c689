import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Orientation } from './useScrollableMask';

export interface ScrollViewMaskProps {
  leadingMask?: boolean;
  trailingMask?: boolean;
  orientation: Orientation;
  /** How much of the length fades, from 0 to 1. */
  location: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
