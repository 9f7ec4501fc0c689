import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Does nothing in the phone app: only browsers need it. */
export const usePageFocus = (_isOpenedByUser: RefObject<boolean>): RefObject<View | null> | undefined =>
  undefined;
