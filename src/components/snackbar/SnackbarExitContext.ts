import { createContext, type RefObject } from 'react';

/** Where a card leaves the function that plays its exit; without one it disappears at once. */
export const SnackbarExitContext = createContext<RefObject<((whenGone: () => void) => void) | null> | null>(
  null,
);
