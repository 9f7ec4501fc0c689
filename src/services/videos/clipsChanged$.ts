import { Subject } from 'rxjs';

/** Emits when the signed-in seller has created or deleted a clip, so that lists of their clips reload. */
export const clipsChanged$ = new Subject<void>();
