import { Subject } from 'rxjs';

/**
 * The show's messages arrive again. Another window of this browser had them for a while, or the login's token was over.
 */
export const messagesMissed$ = new Subject<undefined>();
