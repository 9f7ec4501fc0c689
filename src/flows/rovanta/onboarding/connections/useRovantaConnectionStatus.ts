import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';

/** The status that the service sets once the seller has connected the accounts in the web dashboard. */
export const useRovantaConnectionStatus = () => useCurrentUserPrivateProfile()?.rovanta?.connectionStatus;
