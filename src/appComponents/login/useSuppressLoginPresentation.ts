import { useEffect } from 'react';
import { loginDebug } from './loginDebug';
import { loginPresentationSuppressed$ } from './loginPresentationSuppressed$';

/**
 * Prevents sign-ins that the user hasn't asked for, while the calling screen is mounted. If several screens call this,
 * the last one to mount or unmount decides.
 */
export const useSuppressLoginPresentation = (place: string) =>
  useEffect(() => {
    loginPresentationSuppressed$.next(true);
    loginDebug('presentation temporarily suppressed at %s', place);
    return () => {
      loginPresentationSuppressed$.next(false);
      loginDebug('presentation restored from %s', place);
    };
  }, [place]);
