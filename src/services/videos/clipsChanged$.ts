import { Subject } from 'rxjs';

/** The signed-in seller has made or deleted a clip: lists of these load anew. */
export const clipsChanged$ = new Subject<void>();
