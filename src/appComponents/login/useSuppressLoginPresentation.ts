import { useEffect } from 'react';
import { loginDebug } from './loginDebug';
import { loginPresentationSuppressed$ } from './loginPresentationSuppressed$';

/** Spares whoever is on the calling screen a sign-in that nobody has asked for. The last screen to say so decides. */
export const useSuppressLoginPresentation = (place: string) =>
  useEffect(() => {
    loginPresentationSuppressed$.next(true);
    loginDebug('presentation temporarily suppressed at %s', place);
    return () => {
      loginPresentationSuppressed$.next(false);
      loginDebug('presentation restored from %s', place);
    };
  }, [place]);
