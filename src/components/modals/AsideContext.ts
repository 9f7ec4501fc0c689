import { createContext } from 'react';

/** Defined only inside a side panel, or a column laid out like one. */
export const AsideContext = createContext<{ width: number } | undefined>(undefined);
