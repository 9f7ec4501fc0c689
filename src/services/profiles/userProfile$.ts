import { defer, shareReplay } from 'rxjs';
import { docDataWithId } from '@/services/cloud';
import { memorize } from '@/services/observables/memorize';
import { userProfileDoc } from './userProfileDoc';

/** A user's public profile, updated in real time. All subscribers of one profile share one listener. */
export const userProfile$ = memorize((uid: string) =>
  defer(() => docDataWithId(userProfileDoc(uid))).pipe(shareReplay({ bufferSize: 1, refCount: true })),
);
