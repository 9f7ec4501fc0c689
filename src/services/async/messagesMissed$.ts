import { Subject } from 'rxjs';

/**
 * Emits when a show's messages arrive after a gap: another window had the login, its token had expired, or the show's
 * channels could be joined only late.
 */
export const messagesMissed$ = new Subject<undefined>();
