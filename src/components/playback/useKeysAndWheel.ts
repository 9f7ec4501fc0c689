import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Does nothing on phones, which have neither keys nor a wheel. */
export const useKeysAndWheel = (
  _onStep: (by: 1 | -1) => void,
  /** Whether to take the focus, so that the keys work at once. False where the user may be typing beside it. */
  _takesFocus = true,
): RefObject<View | null> | undefined => undefined;
