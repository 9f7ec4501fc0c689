import { useEffect, useRef } from 'react';
import { useWatchValue } from '@/services/async/useWatchValue';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { getCurrentUser } from '@/services/session/getCurrentUser';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { renewTokenUntilRoleFits } from './renewTokenUntilRoleFits';

const debug = makeDebug('auth', isDebugEnabled('userAuth'));

/** Renews the ID token when the user's type changes: a new seller's requests would be refused with the old one. */
export const useUpdateAuthTokenOnUserTypeChange = (uid: string) => {
  const stop = useRef<() => void>(undefined);
  useWatchValue(useCurrentUserProfile()?.userType, (previous, current) => {
    if (!previous || !current || previous === current || !getCurrentUser()) return;
    stop.current?.();
    stop.current = renewTokenUntilRoleFits(uid, current);
  });
  useEffect(() => {
    debug('[%s] begin monitoring user type change... ', uid);
    return () => stop.current?.();
  }, [uid]);
};
