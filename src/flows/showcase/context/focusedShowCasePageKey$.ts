import { BehaviorSubject } from 'rxjs';

/** The route key of the show page in front. */
export const focusedShowCasePageKey$ = new BehaviorSubject<string | null>(null);
