import { Keyboard, Platform, type TextInput } from 'react-native';

/** Also brings the keyboard back: Android's Back closes it, but leaves the field focused, and `focus()` does nothing. */
export const focusField = (field: TextInput | null) => {
  if (Platform.OS === 'android' && !Keyboard.isVisible()) field?.blur();
  field?.focus();
};
