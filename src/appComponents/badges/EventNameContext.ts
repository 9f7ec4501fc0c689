import { createContext } from 'react';

/** The event name for all badges below, if it is already known: `useEventName` then doesn't load it. */
export const EventNameContext = createContext<string | undefined>(undefined);
