import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Only browsers need it. */
export const usePageFocus = (_isAskedFor: RefObject<boolean>): RefObject<View | null> | undefined =>
  undefined;
