import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Does nothing in the phone app: only browsers handle keys and the mouse wheel. */
export const useKeysAndWheel = (
  _onStep: (by: 1 | -1) => void,
  /** Whether to take the focus, so that the keys work immediately. False where the user may be typing beside it. */
  _takesFocus = true,
): RefObject<View | null> | undefined => undefined;
