import type { RefObject } from 'react';
import type { TextInput, View } from 'react-native';

/** Only for browsers: lets Tab and the arrow keys move from the comment field to the suggestions above it. */
export const useSuggestionKeys = (
  _list: RefObject<View | null>,
  _field: RefObject<TextInput | null>,
  _isOpen: boolean,
) => {};
