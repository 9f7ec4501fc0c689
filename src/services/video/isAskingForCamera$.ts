import { BehaviorSubject } from 'rxjs';

/** True while the user is asked for the camera. Android then reports the app as left, which must not pause the show. */
export const isAskingForCamera$ = new BehaviorSubject(false);
