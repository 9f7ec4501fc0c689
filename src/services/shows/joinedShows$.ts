import { Subject } from 'rxjs';

/** Emits the id of a live stream when the user has passed its gate: requests refused before can be retried. */
export const joinedShows$ = new Subject<string>();
