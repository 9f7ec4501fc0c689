import { createContext } from 'react';

/** Only provided for screens in the side panel beside a show. */
export const DesktopActionsFlowContext = createContext<object | undefined>(undefined);
