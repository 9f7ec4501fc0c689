import { defer, shareReplay } from 'rxjs';
import { docDataWithIdOrNull } from '@/services/cloud';
import { memorize } from '@/services/observables/memorize';
import { userPrivateProfileDoc } from './userPrivateProfileDoc';

/** A user's own profile, live; null while there is none. It stays at hand once it was read. */
export const privateProfile$ = memorize((uid: string) =>
  defer(() => docDataWithIdOrNull(userPrivateProfileDoc(uid))).pipe(shareReplay(1)),
);
