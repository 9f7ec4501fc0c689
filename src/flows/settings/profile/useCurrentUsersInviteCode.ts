import { map, shareReplay } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { storeQuery$ } from '@/services/shows/storeQuery$';

const inviteCode$ = skipForUnauthenticatedUsers(
  (uid) => storeQuery$(uid).pipe(map((store) => store.sellerPasscode)),
  undefined,
).pipe(shareReplay({ bufferSize: 1, refCount: true }));

/** The code with which newcomers name this user as their inviter. Only stores have one. */
export const useCurrentUsersInviteCode = () =>
  useObservable(inviteCode$, 'current-user-store-invite-code', '') || undefined;
