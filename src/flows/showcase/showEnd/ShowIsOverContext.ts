import { createContext } from 'react';
import { BehaviorSubject } from 'rxjs';

/** What the pieces of one show-is-over screen share. */
export interface ShowIsOver {
  /** The viewer has found something else to look at. */
  disableTimer: BehaviorSubject<boolean>;
}
export const createShowIsOver = (): ShowIsOver => ({ disableTimer: new BehaviorSubject(false) });

export const ShowIsOverContext = createContext(createShowIsOver());
