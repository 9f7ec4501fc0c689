import { createContext } from 'react';

/** True once the user has pressed beside the card: nothing holds the pages on it back any more. */
export const GivenUpContext = createContext(false);
