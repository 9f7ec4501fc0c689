import { createContext } from 'react';

/** Present exactly inside a side panel. */
export const AsideContext = createContext<{ width: number } | undefined>(undefined);
