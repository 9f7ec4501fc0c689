import { BehaviorSubject } from 'rxjs';

/** The code that the phone itself has read from its text message; empty while there is none. */
export const recognisedCode$ = new BehaviorSubject('');
