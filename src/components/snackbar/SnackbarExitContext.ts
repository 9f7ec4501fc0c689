import { createContext, type RefObject } from 'react';

/** Holds the function that plays the card's exit animation. If the card sets none, it disappears immediately. */
export const SnackbarExitContext = createContext<RefObject<((whenGone: () => void) => void) | null> | null>(
  null,
);
