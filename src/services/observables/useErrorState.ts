import { useEffect, useRef, useState } from 'react';

interface ErrorStateOptions {
  allowErrorInFocusedState: boolean;
  allowErrorOnlyIfDirty: boolean;
  /** In ms. After a change, the message appears once the value has stayed the same for this long. */
  debounceTime?: number;
}

/**
 * Hides a field's error `message` until the user has had time to enter a valid value. The options define when that is.
 */
export const useErrorState = (
  value: unknown,
  message: string | undefined,
  { allowErrorInFocusedState, allowErrorOnlyIfDirty, debounceTime = 0 }: ErrorStateOptions,
) => {
  const [isFocused, setIsFocused] = useState(false);
  const [settled, setSettled] = useState(value);
  const first = useRef(value);
  const isDirty = useRef(false);
  if (!Object.is(value, first.current)) isDirty.current = true;
  useEffect(() => {
    if (!debounceTime) return;
    const timer = setTimeout(() => setSettled(value), debounceTime);
    return () => clearTimeout(timer);
  }, [value, debounceTime]);

  const isAllowed =
    (allowErrorInFocusedState || !isFocused) &&
    (!allowErrorOnlyIfDirty || isDirty.current) &&
    (!debounceTime || Object.is(settled, value));
  return {
    errorMsg: isAllowed ? message : undefined,
    onFocus: () => setIsFocused(true),
    onBlur: () => setIsFocused(false),
  };
};
