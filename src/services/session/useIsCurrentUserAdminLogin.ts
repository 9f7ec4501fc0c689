import { useCurrentUserAuthTokenResult } from './useCurrentUserAuthTokenResult';

/** An administrator has signed in on behalf of the user. */
export const useIsCurrentUserAdminLogin = () => useCurrentUserAuthTokenResult()?.claims.isKvrAdmin === true;
