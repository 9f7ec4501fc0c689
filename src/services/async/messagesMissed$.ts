import { Subject } from 'rxjs';

/** Emits when a show's messages arrive again after a gap: another window had the login, or its token had expired. */
export const messagesMissed$ = new Subject<undefined>();
