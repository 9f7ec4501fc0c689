import { BehaviorSubject } from 'rxjs';

/** Stands for a code that nobody had to type. */
export const kVerifiedSmsCode = '******';

/** The code that the phone itself has read from its text message; empty while there is none. */
export const recognisedCode$ = new BehaviorSubject('');
