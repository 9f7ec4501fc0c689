import { BehaviorSubject } from 'rxjs';

/** While the person is asked for camera and microphone nobody is filmed, and Android says that they have left the app. */
export const isAskingForCamera$ = new BehaviorSubject(false);
