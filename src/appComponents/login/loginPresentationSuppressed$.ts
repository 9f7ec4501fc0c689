import { BehaviorSubject } from 'rxjs';

/** While true, the app presents no sign-in by itself. */
export const loginPresentationSuppressed$ = new BehaviorSubject(false);
