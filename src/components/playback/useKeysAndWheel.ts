import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Does nothing in the phone app. In browsers it handles keys and the mouse wheel, and on laptops also swipes on a touch
 * screen.
 */
export const useKeysAndWheel = (
  _onStep: (by: 1 | -1) => void,
  /**
   * Whether to take the focus, so that the keys work immediately. If false, because the user may be typing beside the
   * area, the keys work wherever the focus is, except in elements that use them, such as fields.
   */
  _takesFocus = true,
): RefObject<View | null> | undefined => undefined;
