import { createContext } from 'react';
import { BehaviorSubject } from 'rxjs';

/** What the pieces of one show-is-over screen share. */
export interface ShowIsOver {
  /** True once the viewer has opened something else or writes a comment: the next show then doesn't open by itself. */
  disableTimer: BehaviorSubject<boolean>;
}
export const createShowIsOver = (): ShowIsOver => ({ disableTimer: new BehaviorSubject(false) });

export const ShowIsOverContext = createContext(createShowIsOver());
