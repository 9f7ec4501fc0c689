import { useDebugFlag } from './useDebugFlag';

/** Offers sign-in with e-mail and password beside the phone number. */
export const useEnablePasswordSignInDebugFlag = () => useDebugFlag('enablePasswordSigninMethod', false);

/** Leaves the invite code, the categories and the stores to follow out of the first steps after a sign-in. */
export const useKeepsOnlyPrimaryOnboardingFlowsDebugFlag = () =>
  useDebugFlag('keepOnlyPrimaryOnboardingFlows', false);
