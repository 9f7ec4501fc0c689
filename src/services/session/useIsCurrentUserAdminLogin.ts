import { useCurrentUserAuthTokenResult } from './useCurrentUserAuthTokenResult';

/** Whether an administrator has signed in on behalf of the user. */
export const useIsCurrentUserAdminLogin = () => useCurrentUserAuthTokenResult()?.claims.isKvrAdmin === true;
