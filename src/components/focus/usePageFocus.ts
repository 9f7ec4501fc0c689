import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Does nothing on phones: only browsers need it. */
export const usePageFocus = (_isOpenedByUser: RefObject<boolean>): RefObject<View | null> | undefined =>
  undefined;
