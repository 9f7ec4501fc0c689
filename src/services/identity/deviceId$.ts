import { defer, shareReplay } from 'rxjs';
import { getDeviceID } from './getDeviceID';

/** The device's id. It stays the same until the app restarts, even if a logout deletes the stored one. */
export const deviceId$ = defer(getDeviceID).pipe(shareReplay(1));
