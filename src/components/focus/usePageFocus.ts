import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Does nothing on phones: only browsers need it. */
export const usePageFocus = (_isAskedFor: RefObject<boolean>): RefObject<View | null> | undefined =>
  undefined;
