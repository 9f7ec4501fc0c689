import { Keyboard, Platform, type TextInput } from 'react-native';

/**
 * Focuses a field and opens the keyboard. Android's Back closes the keyboard but keeps the field focused, and `focus()`
 * alone would then do nothing.
 */
export const focusField = (field: TextInput | null) => {
  if (Platform.OS === 'android' && !Keyboard.isVisible()) field?.blur();
  field?.focus();
};
