import { Subject } from 'rxjs';

/** Emits when an application has been submitted, so that its status is loaded again. */
export const sellerApplicationSubmitted$ = new Subject<void>();
