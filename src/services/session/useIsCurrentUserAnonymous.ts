import { useCurrentUserAuthTokenResult } from './useCurrentUserAuthTokenResult';

/** True also while nobody is signed in. */
export const useIsCurrentUserAnonymous = () => {
  const token = useCurrentUserAuthTokenResult();
  return !token || token.claims.isGuest === true;
};
