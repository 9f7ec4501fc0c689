import { createContext } from 'react';
import type { BehaviorSubject } from 'rxjs';

interface ShowCaseRow {
  currentIndex: number;
  /** The index of the show with which the page was opened. */
  initialIndex: number;
  /** While false, the user can't swipe to another show. */
  enabled$: BehaviorSubject<boolean>;
}

/** The shows between which the user can swipe. */
export const ShowCaseRowContext = createContext<ShowCaseRow | undefined>(undefined);

/** A show's own index in its row. */
export const ShowCaseRowIndexContext = createContext<number | undefined>(undefined);
