import { defer, shareReplay } from 'rxjs';
import { docDataWithIdOrNull } from '@/services/cloud';
import { memorize } from '@/services/observables/memorize';
import { userPrivateProfileDoc } from './userPrivateProfileDoc';

/** A user's private profile, updated in real time; null if it doesn't exist. Stays subscribed after its first use. */
export const privateProfile$ = memorize((uid: string) =>
  defer(() => docDataWithIdOrNull(userPrivateProfileDoc(uid))).pipe(shareReplay(1)),
);
