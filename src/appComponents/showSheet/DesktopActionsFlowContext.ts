import { createContext } from 'react';

/** Present exactly for screens that stand in the side panel beside a show. */
export const DesktopActionsFlowContext = createContext<object | undefined>(undefined);
