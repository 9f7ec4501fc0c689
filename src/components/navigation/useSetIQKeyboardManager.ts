import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { kDefaultKeyboardDistanceFromTextField, requestKeyboard } from './keyboardRequests';

/** Sets whether the app moves up to keep the focused text field above the keyboard, while the screen is in front. */
export const useSetIQKeyboardManager = (
  isEnabled: boolean,
  distance = kDefaultKeyboardDistanceFromTextField,
) => useFocusEffect(useCallback(() => requestKeyboard({ isEnabled, distance }), [isEnabled, distance]));
