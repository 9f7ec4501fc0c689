import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Does nothing in the phone app: only browsers need it. */
export const useDialogFocus = (
  _onEscape?: () => void,
  _isDialog?: boolean,
): RefObject<View | null> | undefined => undefined;
