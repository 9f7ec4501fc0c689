import { createContext, type RefObject } from 'react';

/** The sheet that a page stands in, when going back from its first page has to close it. */
export const EnclosingSheetContext = createContext<RefObject<{ finish: () => void } | null> | null>(null);
