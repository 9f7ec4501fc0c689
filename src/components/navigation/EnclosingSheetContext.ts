import { createContext, type RefObject } from 'react';

/** The sheet around a page. Going back from the sheet's first page closes it. */
export const EnclosingSheetContext = createContext<RefObject<{ finish: () => void } | null> | null>(null);
