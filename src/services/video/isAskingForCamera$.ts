import { BehaviorSubject } from 'rxjs';

/**
 * True while the user is asked for the camera. Android then reports that the app is in the background, which must not
 * pause the show.
 */
export const isAskingForCamera$ = new BehaviorSubject(false);
