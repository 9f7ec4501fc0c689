import { Subject } from 'rxjs';

/** A service tells that the token of a show's video or messages is over, or will be in a moment. */
export const tokensEnd$ = new Subject<void>();
