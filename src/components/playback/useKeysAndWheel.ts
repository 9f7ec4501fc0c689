import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have neither. */
export const useKeysAndWheel = (
  _onStep: (by: 1 | -1) => void,
  /** Not where somebody may be typing beside it. */
  _takesFocus = true,
): RefObject<View | null> | undefined => undefined;
