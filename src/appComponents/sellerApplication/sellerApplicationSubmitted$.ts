import { Subject } from 'rxjs';

/** Whoever shows how the application stands asks again. */
export const sellerApplicationSubmitted$ = new Subject<void>();
