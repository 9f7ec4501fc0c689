import { useEffect, useState } from 'react';

/** How long somebody may pause while typing before a message interrupts them. */
const PAUSE = 600;

/** A message comes once the person pauses or has left the field, and goes the moment it no longer holds. */
export const useCalmMessage = (message: string | undefined, text: string | undefined, isFocused: boolean) => {
  const [isRevealed, setIsRevealed] = useState(!!message);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each keystroke starts the pause anew
  useEffect(() => {
    if (!message || !isFocused) return setIsRevealed(!!message);
    const timer = setTimeout(() => setIsRevealed(true), PAUSE);
    return () => clearTimeout(timer);
  }, [message, text, isFocused]);
  return isRevealed || !isFocused ? message : undefined;
};
