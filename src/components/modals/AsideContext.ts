import { createContext } from 'react';

/** Present exactly inside an `Aside`. */
export const AsideContext = createContext<{ width: number } | undefined>(undefined);
