import { useState } from 'react';
import { useErrorState } from '@/services/observables/useErrorState';

interface CheckOptions {
  initial?: string;
  /** How long the user must have stopped typing before a message shows, in ms. */
  delay?: number;
}

/**
 * The state of a text field. Its error message shows only after a change, once the text has stayed the same for
 * `delay`.
 */
export const useCheckedText = (
  findFault: (text: string) => string | undefined,
  { initial = '', delay = 0 }: CheckOptions = {},
) => {
  const [value, setValue] = useState(initial);
  const fault = findFault(value);
  const { errorMsg, onFocus, onBlur } = useErrorState(value, fault, {
    allowErrorInFocusedState: true,
    allowErrorOnlyIfDirty: true,
    debounceTime: delay,
  });
  const isValid = fault === undefined;
  const status = isValid ? ('valid' as const) : errorMsg ? ('invalid' as const) : undefined;
  return { value, status, errorMsg, isValid, onChange: (text: string) => setValue(text), onFocus, onBlur };
};
export type CheckedText = ReturnType<typeof useCheckedText>;
