import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Does nothing in the phone app: only browsers handle keys and the mouse wheel, and on laptops swipes on a touch screen.
 */
export const useKeysAndWheel = (
  _onStep: (by: 1 | -1) => void,
  /**
   * Whether to take the focus, so that the keys work immediately. False where the user may be typing beside it: there
   * the keys work wherever the focus is, unless the focused element needs them itself.
   */
  _takesFocus = true,
): RefObject<View | null> | undefined => undefined;
