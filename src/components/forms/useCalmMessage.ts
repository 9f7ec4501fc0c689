import { useEffect, useState } from 'react';

/** How long the user must stop typing before a message shows, in milliseconds. */
const PAUSE = 600;

/** Returns the message once the user stops typing or leaves the field, but drops it as soon as it no longer applies. */
export const useCalmMessage = (message: string | undefined, text: string | undefined, isFocused: boolean) => {
  const [isRevealed, setIsRevealed] = useState(!!message);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each keystroke restarts the pause
  useEffect(() => {
    if (!message || !isFocused) return setIsRevealed(!!message);
    const timer = setTimeout(() => setIsRevealed(true), PAUSE);
    return () => clearTimeout(timer);
  }, [message, text, isFocused]);
  return isRevealed || !isFocused ? message : undefined;
};
