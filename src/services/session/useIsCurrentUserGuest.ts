import { useCurrentUserAuthTokenResult } from './useCurrentUserAuthTokenResult';

export const useIsCurrentUserGuest = () => useCurrentUserAuthTokenResult()?.claims.isGuest === true;
