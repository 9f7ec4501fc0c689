import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have neither. */
export const useKeysAndWheel = (_onStep: (by: 1 | -1) => void): RefObject<View | null> | undefined =>
  undefined;
