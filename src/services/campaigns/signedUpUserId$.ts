import { distinctUntilChanged, map } from 'rxjs';
import { ProfileUserType } from '@/domain/enums/users';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';

/** The signed-in user's id once their profile is complete. Undefined for guests and during the sign-up. */
export const signedUpUserId$ = currentUserProfile$.pipe(
  map((profile) =>
    profile?.userType && profile.userType !== ProfileUserType.guest ? profile.id : undefined,
  ),
  distinctUntilChanged(),
);
