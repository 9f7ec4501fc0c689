import { Subject } from 'rxjs';

/** The live streams whose gate the user has just passed: what was refused before may be asked for again. */
export const joinedShows$ = new Subject<string>();
