import { Subject } from 'rxjs';

/** Another window of this browser had the show's messages for a while, and this one has them again. */
export const messagesMissed$ = new Subject<undefined>();
