import { BehaviorSubject } from 'rxjs';

/** Stands in for the code when Android has verified the number without one. */
export const kVerifiedSmsCode = '******';

/** The code that the phone itself has read from its text message; empty while there is none. */
export const recognisedCode$ = new BehaviorSubject('');
