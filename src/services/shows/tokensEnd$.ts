import { Subject } from 'rxjs';

/** Emits when the token for a show's video or messages has expired, or is about to. */
export const tokensEnd$ = new Subject<void>();
