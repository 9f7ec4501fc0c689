import { repeat, switchMap, takeWhile, timer } from 'rxjs';
import { ProfileUserType } from '@/domain/enums/users';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { refreshAuthToken } from '@/services/session/authToken$';

const debug = makeDebug('auth', isDebugEnabled('userAuth'));
const report = makeDebug('auth', true);

const MOST_TRIES = 10;
const PAUSE = 1000;

/**
 * Renews the ID token until its role fits, as the backend changes the role a little later than the profile. Returns a
 * function that stops this.
 */
export const renewTokenUntilRoleFits = (uid: string, userType: ProfileUserType) => {
  const isSellerExpected = userType !== ProfileUserType.normal;
  const expected = isSellerExpected ? 'seller' : 'normal';

  const isAnotherTryDue = (token: Awaited<ReturnType<typeof refreshAuthToken>>, earlierTries: number) => {
    debug('[%s] refreshed id token result: %O', uid, token);
    if (!token) {
      report.error('Refreshing id token returns null');
      return false;
    }
    const { roles } = token.claims;
    if ((Array.isArray(roles) && roles.includes('seller')) === isSellerExpected) {
      debug('[%s] user id token refreshed successfully', uid);
      return false;
    }
    if (earlierTries + 1 < MOST_TRIES)
      debug('[%s] expect %s role in claims, retry refreshing... ', uid, expected);
    else debug('[%s] expect %s role in claims with no-lucky, aborted', uid, expected);
    return true;
  };

  const tries = timer(PAUSE)
    .pipe(
      switchMap(() => {
        debug('[%s] refreshing id token ... ', uid);
        return refreshAuthToken();
      }),
      repeat(MOST_TRIES),
      takeWhile(isAnotherTryDue),
    )
    .subscribe({
      error: (failure) => report.error('error refresh user id token on user type change: ', failure),
    });
  return () => tries.unsubscribe();
};
