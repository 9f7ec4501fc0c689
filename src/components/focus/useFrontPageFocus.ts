import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Only browsers need it. */
export const useFrontPageFocus = (
  _isAskedFor: RefObject<boolean>,
): { stack?: RefObject<View | null>; onPageChange?: () => void } => ({});
