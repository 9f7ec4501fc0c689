import { createContext } from 'react';

/** One name for every event below, so that none is looked up. */
export const EventNameContext = createContext<string | undefined>(undefined);
