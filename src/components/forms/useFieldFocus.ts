import { useState } from 'react';
import type { TextInputProps } from 'react-native';

type FocusProps = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/** Tracks whether a text field has the focus. Pass `focusProps` to the field. */
export const useFieldFocus = ({ onFocus, onBlur }: FocusProps = {}) => {
  const [isFocused, setIsFocused] = useState(false);
  const focusProps: FocusProps = {
    onFocus: (event) => {
      onFocus?.(event);
      setIsFocused(true);
    },
    onBlur: (event) => {
      onBlur?.(event);
      setIsFocused(false);
    },
  };
  return { isFocused, focusProps };
};
