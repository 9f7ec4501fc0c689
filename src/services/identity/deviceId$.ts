import { defer, shareReplay } from 'rxjs';
import { getDeviceID } from './getDeviceID';

/** Read once for the whole run, even if a logout forgets the stored one. */
export const deviceId$ = defer(getDeviceID).pipe(shareReplay(1));
