import { distinctUntilChanged, map } from 'rxjs';
import { ProfileUserType } from '@/domain/enums/users';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';

/** The signed-in user, once their profile stands. A guest has not signed up, nor has who still tells their name. */
export const signedUpUserId$ = currentUserProfile$.pipe(
  map((profile) =>
    profile?.userType && profile.userType !== ProfileUserType.guest ? profile.id : undefined,
  ),
  distinctUntilChanged(),
);
