import { createContext } from 'react';
import type { BehaviorSubject } from 'rxjs';

interface ShowCaseRow {
  currentIndex: number;
  /** Where the page was opened. */
  initialIndex: number;
  /** Swiping to another show rests while this is false. */
  enabled$: BehaviorSubject<boolean>;
}

/** The shows between which the user can swipe. */
export const ShowCaseRowContext = createContext<ShowCaseRow | undefined>(undefined);

/** A show's own place in its row. */
export const ShowCaseRowIndexContext = createContext<number | undefined>(undefined);
