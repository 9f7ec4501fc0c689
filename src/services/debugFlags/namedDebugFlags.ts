import { useDebugFlag } from './useDebugFlag';

/** Offers sign-in with e-mail and password beside the phone number. */
export const useEnablePasswordSignInDebugFlag = () => useDebugFlag('enablePasswordSigninMethod', false);

/** Skips the invite code, the categories and the stores to follow in the onboarding after a sign-in. */
export const useKeepsOnlyPrimaryOnboardingFlowsDebugFlag = () =>
  useDebugFlag('keepOnlyPrimaryOnboardingFlows', false);
